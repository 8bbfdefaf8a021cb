/*
 * Serves the merchant's side of a quote: writing it, reading it, asking for a review, asking for a
 * refund and asking for the customer's number. Creation starts from a request in the merchant's
 * inbox, passes the checks of refuseQuote and then stores a quote with its first message. The
 * other routes start from requireWrittenQuote and move one quote along. Its reviewRequestStatus
 * and refundStatus act as small state machines: each route accepts a single starting status and
 * sets the next, so a repeated call is refused.
 */
import { Hono } from 'hono';
import type { Merchant } from '../../data/types/merchants.ts';
import type { JobRequest, Quote } from '../../data/types/requests.ts';
import type { State } from '../../data/types/state.ts';
import type { Area } from '../../http/Area.ts';
import { answerNothing, answerWithoutNulls } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { listOf, oneOf, optional, record, text } from '../../http/readers.ts';
import { requireFiles } from '../../http/requireFiles.ts';
import { addMessage } from '../../state/addMessage.ts';
import { currentInstant, isPast } from '../../state/currentTime.ts';
import { engageQuote } from '../../state/engageQuote.ts';
import { related } from '../../state/find.ts';
import { hasActiveFlat } from '../../state/hasActiveFlat.ts';
import type { RequestOfMerchant } from '../../state/requestOfMerchant.ts';
import { takeId } from '../../state/takeId.ts';
import { takesQuotes } from '../../state/takesQuotes.ts';
import { merchantQuoteRecord } from '../../views/merchantQuoteRecord.ts';
import { isReviewed } from '../../views/quoteRecord.ts';
import { wholeCredits } from '../../views/walletRecord.ts';
import { requireShownRequest } from '../requests/access.ts';
import { requireWrittenQuote } from './access.ts';
import { readPrice } from './readPrice.ts';

/** Quotes as the merchant who writes them deals with them. */
export const merchantQuotes: Area = new Hono();

/**
 * Explains a request that takesQuotes has turned down, and makes sense only after that. The order
 * gives the most specific cause: a hired request that has also expired is reported as hired.
 * "Full" is reached by elimination, when the request is not hired, is approved and has not
 * expired.
 */
function reasonOfClosing(state: State, { hired, status, expiresAt }: JobRequest): number {
  if (hired) return errorCodes.requestAlreadyHired;
  if (status !== 'APPROVED') return errorCodes.requestAborted;
  return isPast(state, expiresAt) ? errorCodes.requestExpired : errorCodes.requestFull;
}

/** The app offers a way out of each: to the conversation, to the check of the number, to the credits. */
function refuseQuote(state: State, { request, merchant, quote }: RequestOfMerchant): void {
  // The order of these checks decides which error the app sees when several apply. A merchant with
  // an unverified number and no credits hears about the number first.
  if (quote) throw new Refusal(422, 'The request has a quote of this merchant', errorCodes.logicalConstraintViolation);
  // A merchant without a phone fails here too, since undefined is not 'VERIFIED'.
  if (merchant.phone?.verificationStatus !== 'VERIFIED') {
    throw new Refusal(422, 'The merchant has not verified the number', errorCodes.merchantCannotCreateQuote);
  }
  if (!takesQuotes(state, request)) {
    throw new Refusal(422, 'The request takes no more quotes', reasonOfClosing(state, request));
  }
  const wallet = state.wallets.find(({ userId }) => userId === merchant.userId);
  // Debts block the merchant even with an active flat, because this check comes before the flat is
  // looked at.
  if (wallet?.insolvent) throw new Refusal(422, 'The merchant owes credits', errorCodes.insolventUser);
  const cost = related(state.tags, request.tagId).quoteCostInCents.avg;
  // No wallet counts as no credits. With a wallet, an active flat skips the comparison; otherwise
  // the credits must cover the tag's average cost. If that is 900 cents, 900 passes and 899 is
  // refused with 402. Nothing is deducted here.
  if (wallet === undefined || (!hasActiveFlat(state, wallet) && wallet.creditsInCents < cost)) {
    throw new Refusal(402, 'The merchant has too few credits', errorCodes.outOfCredits);
  }
}

/**
 * Starting state of each quote. The statuses matter to later steps: reviewRequestStatus 'DISABLED'
 * keeps review requests shut until the customer hires, refundStatus 'NOT_ELIGIBLE' keeps refunds
 * shut, and won 'NONE' means that nobody has been chosen yet. The object is only built here; the
 * caller has to add it to the state.
 */
const createQuote = (state: State, merchant: Merchant, quote: Pick<Quote, 'price' | 'requestId'>): Quote => ({
  ...quote,
  id: takeId(state),
  uuid: crypto.randomUUID(),
  merchantId: merchant.id,
  status: 'NEW',
  won: 'NONE',
  type: 'MANUAL',
  createdAt: currentInstant(state),
  seenAt: null,
  hiredAt: null,
  reviewFlow: null,
  merchantSeenAt: null,
  archivedAt: null,
  interestStatus: 'INTERESTED',
  billingMethod: 'PPE',
  billingReason: 'WAITING_FOR_CONSUMER_TO_READ_REPLY',
  paidCreditCostInCents: null,
  creditsGuaranteeExpirationDate: null,
  claimedAt: null,
  refundStatus: 'NOT_ELIGIBLE',
  refundRequestedAt: null,
  refundedAt: null,
  reviewRequestStatus: 'DISABLED',
});

const readMessage = record({ attachments: listOf(text), body: text, type: oneOf('message') });

merchantQuotes.post('/api/v1/requests/:request/quotes', async (call) => {
  const { state } = call.var;
  // Takes the user out, so that shown keeps the request, the merchant and a quote that may already
  // exist, which is what refuseQuote needs.
  const { user, ...shown } = requireShownRequest(call);
  const { messages, price } = await readBody(call, record({ messages: listOf(readMessage), price: readPrice }));
  // The body carries a list, but only a list of one is accepted: an empty one leaves message
  // undefined and a longer one leaves something in others.
  const [message, ...others] = messages;
  if (message === undefined || others.length > 0) {
    throw new Refusal(400, 'A quote has exactly one message', errorCodes.invalidEntity);
  }
  const attachments = requireFiles(call, message.attachments);
  // Must run before the quote is made. Its first check relies on shown.quote as it was found
  // before this call, and a refusal after the push would leave a quote behind.
  refuseQuote(state, shown);
  const quote = createQuote(state, shown.merchant, { price, requestId: shown.request.id });
  // The quote is stored before its message is added, so the message refers to a quote that the
  // state already holds.
  state.quotes.push(quote);
  addMessage(state, quote.id, { senderId: user.id, type: 'quote', body: message.body, attachments });
  return call.json({ id: quote.id, uuid: quote.uuid });
});

merchantQuotes.get('/api/v1/aggregate/merchant/quotes/:quote', (call) => {
  const { quote, shown } = requireWrittenQuote(call);
  return answerWithoutNulls(call, merchantQuoteRecord(call.var.state, quote, shown));
});

merchantQuotes.post('/api/v1/quotes/:quote/review-requests', (call) => {
  const { quote } = requireWrittenQuote(call);
  // An existing review gives 409 whatever the status of the review request, so it takes precedence
  // over the 422 below.
  if (isReviewed(call.var.state, quote.id)) throw new Refusal(409, 'The customer has written a review');
  // 'ENABLED' is set when the customer hires this merchant. Before that the status is 'DISABLED',
  // and after the first successful call it is 'SENT', so the merchant can ask once.
  if (quote.reviewRequestStatus !== 'ENABLED') throw new Refusal(422, 'It is too early or too late to ask');
  quote.reviewRequestStatus = 'SENT';
  return answerNothing(call);
});

merchantQuotes.post('/api/v1/quotes/:quote/ask-refund', async (call) => {
  const { quote } = requireWrittenQuote(call);
  const { description } = await readBody(
    call,
    record({
      description: optional(text),
      reason: oneOf(
        'OTHER',
        'REPLIED_TWICE_TO_SAME_CONSUMER',
        'REQUEST_DETAILS_DIFFERENT_FROM_REQUEST',
        'REQUEST_VIOLATES_TERMS_AND_CONDITIONS',
      ),
    }),
  );
  // A switch for trying out failures: a description such as "fail please" gives a 500 before the
  // quote changes. The match is case-sensitive and looks only at the start.
  if (description?.startsWith('fail')) throw new Refusal(500, 'The description asks for a failure');
  if (quote.refundStatus !== 'ELIGIBLE') throw new Refusal(422, 'There is nothing to give back');
  // Leaving 'ELIGIBLE' makes a second call end in the 422 above, so the time of the first request
  // isn't overwritten.
  quote.refundStatus = 'WAITING_APPROVAL';
  quote.refundRequestedAt = currentInstant(call.var.state);
  return call.json({ refundRequestedAt: quote.refundRequestedAt, refundStatus: quote.refundStatus });
});

/** More than a look: whoever wants the number takes up the contact, and pays for it. */
merchantQuotes.get('/api/v1/quotes/:quote/consumer-phone-number', (call) => {
  const { quote, shown } = requireWrittenQuote(call);
  // Has to precede engageQuote, so that a merchant isn't charged for a number that the customer
  // doesn't share.
  if (!shown.request.phoneNumberShared) throw new Refusal(403, 'The customer keeps the number private');
  const charge = engageQuote(call.var.state, quote, 'PAID_BY_VIEWING_PHONE_NUMBER');
  return call.json({ creditsAmount: wholeCredits(charge) });
});
