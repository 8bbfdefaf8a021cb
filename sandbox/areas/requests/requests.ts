/*
 * Serves the life of a job request: posting it, reading it, changing it and deleting it. A new
 * ticket is read in full before createRequest stores anything, and headers on the answer tell the
 * app which step comes next. The path of a single request has two kinds of reader: findOwnRequest
 * decides whether the caller is its customer, and anybody else must pass requireShownRequest as a
 * merchant. Status changes go through changeRequestStatus instead of being written to the request
 * here.
 */
import { Hono } from 'hono';
import type { JobRequest } from '../../data/types/requests.ts';
import type { State } from '../../data/types/state.ts';
import type { Area } from '../../http/Area.ts';
import { answerForCaller, answerNothing } from '../../http/answers.ts';
import { Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { changes, instant, optional, record, text } from '../../http/readers.ts';
import { requireHeaders } from '../../http/requireHeaders.ts';
import { requirePhoneNumber } from '../../http/requirePhoneNumber.ts';
import { createAutologinCode, findUserByEmail } from '../../state/accounts.ts';
import { changeRequestStatus } from '../../state/changeRequestStatus.ts';
import { phoneOfRequest, savePhone } from '../../state/customerPhones.ts';
import { related } from '../../state/find.ts';
import { inboxRequestRecord } from '../../views/merchantRequestRecords.ts';
import { findOwnRequest, requireOwnRequest, requireShownRequest } from './access.ts';
import { createRequest } from './createRequest.ts';
import { readTicket } from './readTicket.ts';
import { answerReminder, readReminder } from './reminders.ts';

/** Jobs, under the path that customers and merchants share. */
export const requests: Area = new Hono();

/** Beginnings of addresses that ask for one of the ways in which the app goes on after a request. */
const isMarked = (email: string, mark: 'fail' | 'noaltk' | 'token') => email.startsWith(mark);

// Headers, body and the mark for a failure are dealt with before createRequest, so a call that
// stops at one of them leaves no request or customer behind.
requests.post('/api/v1/requests', async (call) => {
  const { state } = call.var;
  requireHeaders(call, 'X-Tarvelino-Client-Fingerprint', 'X-Tarvelino-Client-Session-ID');
  const ticket = await readBody(call, readTicket);
  const { email } = ticket.customer;
  if (isMarked(email, 'fail')) throw new Refusal(500, 'The address asks for a failure');

  const { request, customer, isNewCustomer, isVerified } = createRequest(call, ticket);
  // An address beginning with 'token' gets a selection token and, by the condition below, no login
  // code even when the customer is new.
  if (isMarked(email, 'token')) call.header('X-Tarvelino-Merchants-Selection-Token', crypto.randomUUID());
  // To know somebody's address is no reason to be let into their account.
  if (isNewCustomer && !isMarked(email, 'token') && !isMarked(email, 'noaltk')) {
    call.header('X-Tarvelino-Autologin-Code', createAutologinCode(state, customer.id));
  }
  if (isVerified) call.header('X-Tarvelino-PhoneNumber-Verified', 'true');
  if (request.verificationOptional) call.header('X-Tarvelino-PhoneNumber-Verification-Optional', 'true');
  return call.json({ id: request.id, uuid: request.uuid });
});

/** Whether the app may leave out the question for the customer's name. */
requests.get('/api/v1/subscribed-emails/:email', (call) => {
  if (findUserByEmail(call.var.state, call.req.param('email')) === undefined) {
    throw new Refusal(404, 'Nobody has this address');
  }
  return answerNothing(call);
});

/**
 * Spreading an undefined phone adds nothing, so a request without one has no phone key at all,
 * rather than a null.
 */
function summary(state: State, request: JobRequest) {
  const phone = phoneOfRequest(state, request);
  const isVerified = phone?.verificationStatus === 'VERIFIED';
  return {
    id: request.id,
    uuid: request.uuid,
    ...(phone && { phone: { number: phone.number, verified: isVerified } }),
  };
}

requests.get('/api/v1/requests/:request', (call) => {
  const { state } = call.var;
  const own = findOwnRequest(call);
  return own
    ? call.json(summary(state, own))
    : answerForCaller(call, inboxRequestRecord(state, requireShownRequest(call)));
});

// The customer may change the phone and the reminder, a merchant can just mark the request as
// seen. Which of the two is calling must be settled before the body is read, since each has a body
// of its own.
requests.patch('/api/v1/requests/:request', async (call) => {
  const { state } = call.var;
  const own = findOwnRequest(call);
  if (own === undefined) {
    const { view } = requireShownRequest(call);
    const { seenAt } = await readBody(call, record({ seenAt: instant }));
    // The first time of seeing stays. If 09:00 is stored and a later call sends 10:00, the answer
    // is still 09:00.
    view.seenAt ??= seenAt;
    return call.json({ seenAt: view.seenAt });
  }

  const { phone, hiredFlow } = await readBody(
    call,
    changes({ phone: optional(record({ number: text })), hiredFlow: optional(readReminder) }),
  );
  if (hiredFlow !== undefined) own.hiredFlow = answerReminder(state, hiredFlow);
  if (phone !== undefined) {
    const customer = related(state.users, own.customerId);
    const saved = savePhone(state, customer, requirePhoneNumber(phone.number));
    // The request takes the number as it was saved, not as it was typed.
    own.phoneNumber = saved.number;
    // Just a new request moves on by this; one that is already approved, for example, would
    // otherwise fall back to VALIDATED.
    if (own.status === 'NEW' && saved.verificationStatus === 'VERIFIED') changeRequestStatus(state, own, 'VALIDATED');
  }
  return call.json(summary(state, own));
});

requests.delete('/api/v1/requests/:request', async (call) => {
  const own = requireOwnRequest(call);
  // The message is required but not kept. It is read first, so that a body without it doesn't
  // delete the request.
  await readBody(call, record({ message: text }));
  changeRequestStatus(call.var.state, own, 'DELETED');
  return answerNothing(call);
});
