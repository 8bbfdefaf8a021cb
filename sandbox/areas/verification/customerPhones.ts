/*
 * Lists a customer's phone numbers and verifies one of them by a code. The routes for a single
 * number find it through requirePhone, which looks among the caller's own numbers and so keeps
 * other customers' numbers out of reach. Sending a code notes the time on the phone, and the right
 * code hands over to verifyPhone. What a wrong code answers depends on the client and on two
 * experiments in the state.
 */
import { Hono } from 'hono';
import type { CustomerPhone, User } from '../../data/types/accounts.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing, pageOf } from '../../http/answers.ts';
import { isOlderClient, requireCaller } from '../../http/callers.ts';
import { Refusal } from '../../http/Refusal.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { verifyPhone } from '../../state/customerPhones.ts';
import { isSamePhoneNumber } from '../../state/phoneNumbers.ts';
import { requireRightCode, sendCode } from './verificationCodes.ts';

/** The numbers that a customer left with requests. */
export const customerPhones: Area = new Hono();

const path = '/api/v1/users/self/phone-numbers';

const phoneRecord = ({ number, lastUpdatedAt, validationStatus, verificationStatus }: CustomerPhone) => ({
  number,
  lastUpdatedAt,
  status: validationStatus.toLowerCase(),
  validationStatus,
  verificationStatus,
  verified: verificationStatus === 'VERIFIED',
});

customerPhones.get(path, (call) => {
  // Newest first, sorted before the page is cut. toSorted works on a copy, so the user's own list
  // keeps its order.
  const phones = requireCaller(call).user.phones.toSorted(
    (one, other) => Date.parse(other.lastUpdatedAt) - Date.parse(one.lastUpdatedAt),
  );
  return call.json(pageOf(call, phones).map(phoneRecord));
});

function requirePhone(call: Call): { user: User; phone: CustomerPhone } {
  const { user } = requireCaller(call);
  // Numbers are compared as phone numbers and not as strings, so that '333 9876543' in the path
  // finds '3339876543'.
  const phone = user.phones.find(({ number }) => isSamePhoneNumber(number, call.req.param('phoneNumber') ?? ''));
  if (phone === undefined) throw new Refusal(404, 'The customer has no such number');
  return { user, phone };
}

customerPhones.post(`${path}/:phoneNumber/verification-codes`, (call) => {
  const { phone } = requirePhone(call);
  sendCode(call, phone.number);
  // This comes after sendCode, which throws when the message can't go out; the time then stays as
  // it was.
  phone.codeSentAt = currentInstant(call.var.state);
  return answerNothing(call);
});

/** With both of them the newer client shows another page for the code, and that one expects another status. */
const pageExperiments = [
  'pmi-consumer-onboarding-improve-validation-communication',
  'pmi-request-creation-dynamic-otp-phase-1-static-rules',
];

function statusOfWrongCode(call: Call): 403 | 422 {
  const isOn = (wanted: string) =>
    call.var.state.experiments.some(({ name, groups }) => name === wanted && groups.variant === 100);
  // 403 needs a newer client and both experiments with the variant at 100. One of them at 50, or
  // an older client, gives 422.
  return !isOlderClient(call) && pageExperiments.every(isOn) ? 403 : 422;
}

customerPhones.patch(`${path}/:phoneNumber`, async (call) => {
  const { user, phone } = requirePhone(call);
  // A wrong code throws here, so verifyPhone is reached with the right one alone.
  await requireRightCode(call, statusOfWrongCode(call));
  verifyPhone(call.var.state, user, phone);
  return answerNothing(call);
});
