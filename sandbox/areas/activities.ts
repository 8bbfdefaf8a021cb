/*
 * Takes in what the app reports about its user and feedback in words. Both routes settle who is
 * calling before they read the body, then add an entry to the sandbox's observations and answer
 * with nothing. Two of the activities also change merchants or quotes in the shared state, where
 * other areas can read them.
 */
import { Hono } from 'hono';
import type { Area } from '../http/Area.ts';
import { answerNothing } from '../http/answers.ts';
import { requireCaller } from '../http/callers.ts';
import { readBody } from '../http/readBody.ts';
import { oneOf, optional, type Reader, record, text } from '../http/readers.ts';
import { currentInstant } from '../state/currentTime.ts';

/** What the app reports about its user to the marketplace itself. */
export const activities: Area = new Hono();

/** The older client has turned ids into text. */
const id: Reader<string> = (value, field) => text(typeof value === 'number' ? String(value) : value, field);

activities.post('/api/v1/activities', async (call) => {
  const { user } = requireCaller(call);
  const { state } = call.var;
  const { name, context } = await readBody(
    call,
    record({
      name: oneOf(
        'MERCHANT_INBOX_OPENED',
        'MERCHANT_REQUESTS_OPENED',
        'MERCHANT_REQUEST_OPENED',
        'PAYMENT_ATTEMPT_FAILED',
        'PAYMENT_PAGE_OPENED',
        'QUOTE_MERCHANT_PHONE_VIEWED',
        'QUOTE_MERCHANT_VIEWED',
      ),
      context: optional(record({ subjectId: optional(id) })),
    }),
  );
  const at = currentInstant(state);
  const subjectId = context?.subjectId ?? null;
  state.observations.activities.push({ userId: user.id, name, subjectId, at });

  // A customer has no merchant here. The activity is still recorded above, but neither of the next
  // steps changes anything.
  const merchant = state.merchants.find(({ userId }) => userId === user.id);
  if (merchant !== undefined && name === 'MERCHANT_INBOX_OPENED') merchant.inboxOpenedAt = at;
  if (name === 'QUOTE_MERCHANT_VIEWED') {
    // The reader has made text of the id, so quote 17 is found by 17 and by "17". Without an id no
    // quote matches.
    const quote = state.quotes.find((candidate) => String(candidate.id) === subjectId);
    // Only the merchant who wrote the quote marks it as seen.
    if (quote !== undefined && quote.merchantId === merchant?.id) quote.merchantSeenAt = at;
  }
  return answerNothing(call);
});

activities.post('/api/v1/users-feedback', async (call) => {
  const { user } = requireCaller(call);
  const { state } = call.var;
  const content = await readBody(
    call,
    record({
      category: oneOf(
        'CUSTOMER_CHAT_NEGATIVE_QUICK_REPLY',
        'MERCHANT_QUOTE_DETAIL_IMPROVE_REQUEST',
        'MERCHANT_REQUEST_DETAIL_IMPROVE_REQUEST',
      ),
      message: text,
      subject: text,
    }),
  );
  state.observations.feedback.push({ userId: user.id, kind: 'user', content, at: currentInstant(state) });
  return answerNothing(call);
});
