/*
 * Lets a test steer the sandbox from outside: reset it, read what it observed, plant faults, and
 * change settings, experiments, requests, merchants and conversations. The handlers work on the
 * state that the call carries, mostly by changing its objects in place, so later calls on the
 * other areas meet the result. Those with a body read it through a reader before they change
 * anything.
 */
import { Hono } from 'hono';
import { createState } from '../data/createState.ts';
import { rejectionReasons, requestStatuses } from '../data/types/requests.ts';
import type { Area } from '../http/Area.ts';
import { answerNothing } from '../http/answers.ts';
import { Refusal } from '../http/Refusal.ts';
import { readBody } from '../http/readBody.ts';
import { anything, flag, instant, integer, nullable, oneOf, optional, record, text } from '../http/readers.ts';
import { requireByIdentifier } from '../http/requireByIdentifier.ts';
import { revokeGrants } from '../state/accounts.ts';
import { addMessage, partiesOf } from '../state/addMessage.ts';
import { changeRequestStatus } from '../state/changeRequestStatus.ts';

/** What a test, or somebody who tries the app by hand, may do in the name of staff, time and other people. */
export const control: Area = new Hono();

control.post('/reset', async (call) => {
  const { state } = call.var;
  const { now } = await readBody(call, record({ now: optional(instant) }));
  // The new state is copied into the old object, because whoever holds a reference to it must see
  // the reset. The origin is handed over, as the sandbox keeps its address.
  Object.assign(state, createState({ now, origin: state.origin }));
  return answerNothing(call);
});

control.get('/observations', (call) => call.json(call.var.state.observations));

control.delete('/observations', (call) => {
  // Setting the length to 0 empties each list in place, so the lists stay the same objects.
  for (const list of Object.values(call.var.state.observations)) list.length = 0;
  return answerNothing(call);
});

control.post('/faults', async (call) => {
  const fault = await readBody(
    call,
    record({
      method: optional(text),
      path: text,
      operationName: optional(text),
      times: optional(integer),
      status: optional(integer),
      body: anything,
      delayMs: optional(integer),
      drop: optional(flag),
    }),
  );
  call.var.state.faults.push(fault);
  return answerNothing(call);
});

control.delete('/faults', (call) => {
  // Here the array is replaced, so a reference to the old one no longer shows the current faults.
  call.var.state.faults = [];
  return answerNothing(call);
});

control.patch('/settings', async (call) => {
  const { settings } = call.var.state;
  const changes = await readBody(
    call,
    record({
      accessTokenSeconds: optional(integer),
      landlineVerificationSeconds: optional(integer),
      minSupportedVersion: optional(text),
      showcases: optional(flag),
    }),
  );
  // Object.assign would copy undefined over a setting that the body leaves out, so those entries
  // go first. Only undefined is dropped: `showcases: false` and a 0 still arrive.
  Object.assign(settings, Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)));
  return call.json(settings);
});

control.patch('/experiments/:name', async (call) => {
  const experiment = call.var.state.experiments.find(({ name }) => name === call.req.param('name'));
  if (experiment === undefined) throw new Refusal(404, 'No experiment has this name');
  // The allowed names are the experiment's own groups, which is why it must be found before the
  // body is read.
  const { group } = await readBody(call, record({ group: oneOf(...Object.keys(experiment.groups)) }));
  // The chosen group takes everything. With groups a and b, choosing b gives a 0 and b 100.
  for (const name of Object.keys(experiment.groups)) experiment.groups[name] = name === group ? 100 : 0;
  return call.json(experiment);
});

control.post('/users/:user/revoke', (call) => {
  const { state } = call.var;
  // The path may hold whatever identifier the lookup accepts; the grants are revoked by the user's
  // id.
  revokeGrants(state, requireByIdentifier(state.users, call.req.param('user')).id);
  return answerNothing(call);
});

control.patch('/requests/:request', async (call) => {
  const { state } = call.var;
  const request = requireByIdentifier(state.requests, call.req.param('request'));
  const { status, rejectionReason, expiresAt } = await readBody(
    call,
    record({
      status: optional(oneOf(...requestStatuses)),
      rejectionReason: optional(nullable(oneOf(...rejectionReasons))),
      expiresAt: optional(instant),
    }),
  );
  // The expiry is set before the status, so changeRequestStatus already works with the new one.
  // Leaving it out keeps the old.
  request.expiresAt = expiresAt ?? request.expiresAt;
  // A rejection reason is handed on only together with a status; without one it has no effect.
  if (status !== undefined) changeRequestStatus(state, request, status, rejectionReason);
  return answerNothing(call);
});

control.patch('/merchants/:merchant', async (call) => {
  const { state } = call.var;
  const merchant = requireByIdentifier(state.merchants, call.req.param('merchant'));
  // The wallet hangs on the user, not on the merchant. Where there is none, the credit fields of
  // the body are passed over, as is the phone status for a merchant without a phone.
  const wallet = state.wallets.find(({ userId }) => userId === merchant.userId);
  const changes = await readBody(
    call,
    record({
      verificationStatus: optional(oneOf('INVALID_DATA', 'MISSING_INFO', 'PENDING', 'VERIFIED', 'WAITING_FOR_INFO')),
      phoneVerificationStatus: optional(oneOf('PENDING', 'REJECTED', 'VERIFIED')),
      creditsInCents: optional(integer),
      insolvent: optional(flag),
    }),
  );
  // `??` keeps the old value only for a field that is left out, so 0 credits and `insolvent:
  // false` are applied.
  merchant.verificationStatus = changes.verificationStatus ?? merchant.verificationStatus;
  if (merchant.phone !== null) {
    merchant.phone.verificationStatus = changes.phoneVerificationStatus ?? merchant.phone.verificationStatus;
  }
  if (wallet !== undefined) {
    wallet.creditsInCents = changes.creditsInCents ?? wallet.creditsInCents;
    wallet.insolvent = changes.insolvent ?? wallet.insolvent;
  }
  return answerNothing(call);
});

control.post('/quotes/:quote/messages', async (call) => {
  const { state } = call.var;
  const quote = requireByIdentifier(state.quotes, call.req.param('quote'));
  const { from, body } = await readBody(call, record({ from: oneOf('customer', 'merchant'), body: text }));
  // The body says only which side speaks; the user id of the sender comes from the quote's own
  // parties.
  const { customerId, merchantUserId } = partiesOf(state, quote.id);
  const message = addMessage(state, quote.id, { senderId: from === 'customer' ? customerId : merchantUserId, body });
  return call.json({ id: message.id });
});
