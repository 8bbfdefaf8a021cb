/*
 * Shows a merchant's phone number and verifies it in one of two ways. A mobile number gets a code
 * by message and is verified when the code comes back through the patch route. A landline is
 * verified by time: the first reading starts a wait, and a reading after its end changes the
 * status. Both ways end in markVerified, which keeps the status and the merchant's counter in
 * step.
 */
import { Hono } from 'hono';
import type { Merchant, MerchantPhone } from '../../data/types/merchants.ts';
import type { State } from '../../data/types/state.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { requireMerchant } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { currentInstant, secondsFromNow } from '../../state/currentTime.ts';
import { isLandline } from '../../state/merchantPhones.ts';
import { isSamePhoneNumber } from '../../state/phoneNumbers.ts';
import { requireRightCode, sendCode } from './verificationCodes.ts';

/** The number under which customers reach a merchant. */
export const merchantPhones: Area = new Hono();

function markVerified({ verificationCounters }: Merchant, phone: MerchantPhone): void {
  phone.verificationStatus = 'VERIFIED';
  verificationCounters.phone += 1;
}

/** The owner of a landline calls a number and types the code; here a while of waiting stands for the call. */
function waitForCall(state: State, merchant: Merchant, phone: MerchantPhone): void {
  // A verified landline stops here too, so reading it again doesn't raise the counter a second
  // time.
  if (!isLandline(phone) || phone.verificationStatus !== 'PENDING') return;
  // Just the first reading sets the start; an app that keeps asking doesn't push the end of the
  // wait away.
  phone.firstReadAt ??= currentInstant(state);
  // A negative number of seconds gives a moment in the past. With a wait of 15 seconds and a first
  // reading at 09:00:00, a reading at 09:00:14 compares with 08:59:59 and changes nothing, while
  // one at 09:00:15 verifies.
  const calledSince = secondsFromNow(state, -state.settings.landlineVerificationSeconds);
  if (Date.parse(phone.firstReadAt) <= Date.parse(calledSince)) markVerified(merchant, phone);
}

merchantPhones.get('/api/v1/merchants/self/phone-number', (call) => {
  const { merchant } = requireMerchant(call);
  const { phone } = merchant;
  if (phone === null) throw new Refusal(404, 'The merchant has no number');
  // The wait is settled before the fields are taken out, so the reading that ends it already
  // answers VERIFIED.
  waitForCall(call.var.state, merchant, phone);
  const { number, type, validationStatus, verificationStatus, verificationCode } = phone;
  return call.json({
    number,
    type,
    validationStatus,
    verificationStatus,
    ...(verificationCode !== null && { verificationCode }),
  });
});

const path = '/api/v1/merchants/self/phone-numbers/:phoneNumber';

/** Text messages reach no landline. */
function requireMobile(call: Call): { merchant: Merchant; phone: MerchantPhone } {
  const { merchant } = requireMerchant(call);
  const { phone } = merchant;
  if (phone === null || !isSamePhoneNumber(phone.number, call.req.param('phoneNumber') ?? '')) {
    throw new Refusal(404, 'The merchant has no such number');
  }
  // Anything but MOBILE is refused, which covers a type that isn't known as well as a landline.
  if (phone.type !== 'MOBILE') throw new Refusal(422, 'The number takes no messages', errorCodes.invalidEntity);
  return { merchant, phone };
}

merchantPhones.post(`${path}/verification-codes`, (call) => {
  sendCode(call, requireMobile(call).phone.number);
  return answerNothing(call);
});

merchantPhones.patch(path, async (call) => {
  const { merchant, phone } = requireMobile(call);
  await requireRightCode(call, 422);
  markVerified(merchant, phone);
  return answerNothing(call);
});
