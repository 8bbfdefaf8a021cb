/*
 * Gives a merchant the details of a request before a quote is written, and records when the
 * merchant declines it. Each route goes through requireShownRequest, so only requests that reached
 * the merchant's inbox are answered. That lookup also yields the merchant's own view of the
 * request, which is where declining is stored.
 */
import { Hono } from 'hono';
import type { Area } from '../../http/Area.ts';
import { answerNothing, answerWithoutNulls } from '../../http/answers.ts';
import { readBody } from '../../http/readBody.ts';
import { oneOf, record } from '../../http/readers.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { distanceBetween } from '../../state/distanceBetween.ts';
import { related } from '../../state/find.ts';
import { creditCost } from '../../views/creditCost.ts';
import { merchantRequestRecord } from '../../views/merchantRequestRecords.ts';
import { requireShownRequest } from './access.ts';

/** What a merchant wants to know before answering a request. */
export const merchantRequests: Area = new Hono();

merchantRequests.get('/api/v1/aggregate/merchant/requests/:request', (call) =>
  answerWithoutNulls(call, merchantRequestRecord(call.var.state, requireShownRequest(call))),
);

merchantRequests.get('/api/v1/requests/:request/customer', (call) => {
  const { request } = requireShownRequest(call);
  // Picks the members one by one, because the whole user also holds things that a merchant must
  // not get, such as the password.
  const { email, name, surname, id, uuid } = related(call.var.state.users, request.customerId);
  return call.json({ email, name, surname, id, uuid });
});

merchantRequests.get('/api/v1/requests/:request/merchants/self/info', (call) => {
  const { request, merchant, view, quote } = requireShownRequest(call);
  // quoteUuid is null until this merchant has written a quote for the request.
  return call.json({
    contactType: view.contactType,
    merchantDistance: { linear: distanceBetween(merchant.locality, request.location) },
    quoteUuid: quote?.uuid ?? null,
  });
});

merchantRequests.get('/api/v1/requests/:request/make-a-quote-info', (call) => {
  const tag = related(call.var.state.tags, requireShownRequest(call).request.tagId);
  return call.json({ ...creditCost(tag), priceSuggestion: tag.priceSuggestions });
});

/** The merchant doesn't want the job; a customer who chose them is told so. */
merchantRequests.patch('/api/v1/merchants/self/requests/:request', async (call) => {
  const { view } = requireShownRequest(call);
  // Read only to check it: the body must say declined true, so declining can't be undone through
  // this route.
  await readBody(call, record({ declined: oneOf(true) }));
  // Keeps the time of the first refusal; declining again succeeds without changing it.
  view.declinedAt ??= currentInstant(call.var.state);
  return answerNothing(call);
});
