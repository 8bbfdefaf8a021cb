/*
 * Lets customers read and write reviews, and lets merchants ask for them and reply. Reading and
 * replying both go through `visibleReviews`, so a blocked review can't be found by either. A new
 * review is stored as NEW and therefore shows at once. Posting passes its refusals before a user
 * or a review enters the state, and only a review tied to a quote becomes verified.
 */
import { Hono } from 'hono';
import type { User } from '../../data/types/accounts.ts';
import type { Merchant, Review } from '../../data/types/merchants.ts';
import { createUser } from '../../data/users.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing, answerWithoutNulls, pageOf } from '../../http/answers.ts';
import { findCaller, requireCaller } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { emailAddress, integer, listOf, oneOf, optional, record, text } from '../../http/readers.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { findByIdentifier, related } from '../../state/find.ts';
import { takeId } from '../../state/takeId.ts';
import { merchantPage } from '../../views/merchantRecord.ts';
import { reviewRecord } from '../../views/reviewRecord.ts';
import { requireOwnProfile } from './access.ts';

/** What customers say of merchants, and what these answer. */
export const reviews: Area = new Hono();

const requireReviewed = (call: Call): Merchant =>
  requireByIdentifier(call.var.state.merchants, call.req.param('merchant'));

/** Those that anybody may read, the latest first. */
function visibleReviews(call: Call): Review[] {
  const { id } = requireReviewed(call);
  // `filter` makes a new array, so sorting it leaves the order in the state alone.
  return call.var.state.reviews
    .filter(({ merchantId, status }) => merchantId === id && status !== 'BLOCKED')
    .sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt));
}

reviews.get('/api/v1/aggregate/global/merchants/:merchant/reviews', (call) => {
  requireCaller(call);
  const { state } = call.var;
  // Only the value `1` turns this on; `true` or `0` brings all reviews.
  const withComment = call.req.query('filter[hasComment]') === '1';
  const found = visibleReviews(call).filter(({ comment }) => !withComment || comment !== null);
  // The service that the customer asks for comes first.
  const preferredTag = findByIdentifier(state.tags, call.req.query('preferredTagUuid') ?? '')?.id;
  // Without a known preferred tag the id is undefined and matches no review, so the order by date
  // stays.
  const isPreferred = ({ tagId }: Review) => tagId !== null && tagId === preferredTag;
  // Both halves keep their order by date: tags 7, 3, 7, 3 with 3 preferred give the second, the
  // fourth, the first and the third. This happens before paging, so preferred reviews lead the
  // whole list and not each page.
  const sorted = [...found.filter(isPreferred), ...found.filter((review) => !isPreferred(review))];
  return answerWithoutNulls(
    call,
    pageOf(call, sorted, 20).map((review) => reviewRecord(state, review)),
  );
});

reviews.get('/api/v1/aggregate/global/merchants/:merchant/reviews/:review', (call) => {
  requireCaller(call);
  // The search covers only this merchant's visible reviews, so another merchant's review counts as
  // unknown.
  const review = requireByIdentifier(visibleReviews(call), call.req.param('review'));
  return answerWithoutNulls(call, reviewRecord(call.var.state, review));
});

const readReview = record({
  comment: optional(text),
  rating: oneOf(1, 2, 3, 4, 5),
  quote: optional(integer),
  user: record({ email: emailAddress, name: text, surname: text }),
});

/** Whoever is logged in writes as themselves. A guest is a new author, even under somebody's address. */
function authorOf(call: Call, { email, name, surname }: Pick<User, 'email' | 'name' | 'surname'>): User {
  const caller = findCaller(call);
  // The name and address in the body are then ignored.
  if (caller !== undefined) return caller.user;
  const id = takeId(call.var.state);
  // Lower case matters for the comparison with the merchant's own address later. The new user
  // isn't in the state yet; the route adds it once nothing refuses the review.
  const address = email.trim().toLowerCase();
  return createUser({ id, email: address, password: null, name, surname, roles: ['CUSTOMER'] });
}

const refuseAuthor = (reason: string, code: number) =>
  new Refusal(422, reason, errorCodes.invalidEntity, [{ field: 'author', code }]);

/** The hired merchant's quote, on which only its own customer has something to say, and only once. */
function requireReviewableQuote(call: Call, merchant: Merchant, quoteId: number) {
  const { state } = call.var;
  const { user } = requireCaller(call);
  const quote = state.quotes.find(({ id, merchantId }) => id === quoteId && merchantId === merchant.id);
  const request = quote && related(state.requests, quote.requestId);
  // An unknown quote, or one of another merchant, leaves `request` undefined and ends in the same
  // 403. After this line the request is known to exist.
  if (request?.customerId !== user.id) throw new Refusal(403, 'The quote is somebody else’s');
  // The status isn't looked at, so a blocked review uses up its quote too.
  if (state.reviews.some((review) => review.quoteId === quoteId)) {
    throw new Refusal(409, 'The quote has its review', errorCodes.alreadyExists);
  }
  return { quoteId, tagId: request.tagId };
}

reviews.post('/api/v1/merchants/:merchant/reviews', async (call) => {
  const { state } = call.var;
  const merchant = requireReviewed(call);
  const { comment, rating, quote, user } = await readBody(call, readReview);
  const author = authorOf(call, user);
  // Comparing addresses instead of ids also catches a guest who gives the merchant's own address.
  if (author.email === related(state.users, merchant.userId).email) {
    throw refuseAuthor('Nobody reviews themselves', errorCodes.reviewOfOneself);
  }
  if (comment?.includes('fraud')) throw refuseAuthor('The review looks forged', errorCodes.reviewFraud);
  // A quote needs a caller who is logged in; a review without one skips that and stays unverified.
  const subject = quote === undefined ? null : requireReviewableQuote(call, merchant, quote);

  // `includes` compares objects: a logged-in caller is already in the list, a guest's new user is
  // not.
  if (!state.users.includes(author)) state.users.push(author);
  // An empty comment is stored as null, so that `filter[hasComment]` leaves it out.
  const review: Review = {
    id: takeId(state),
    uuid: crypto.randomUUID(),
    merchantId: merchant.id,
    authorId: author.id,
    quoteId: subject?.quoteId ?? null,
    tagId: subject?.tagId ?? null,
    rating,
    comment: comment || null,
    createdAt: currentInstant(state),
    status: 'NEW',
    reply: null,
    verified: subject !== null,
  };
  state.reviews.push(review);
  return call.json({ id: review.id, createdAt: review.createdAt }, 201);
});

reviews.get('/api/v1/merchants/:merchant/reviews/availability', (call) => {
  // A guest's id is undefined and equals no `userId`, so guests may go on.
  if (requireReviewed(call).userId === findCaller(call)?.user.id) {
    throw new Refusal(403, 'Nobody reviews themselves', errorCodes.reviewOfOneself);
  }
  return answerNothing(call);
});

reviews.post('/api/v1/merchants/:merchant/reviews/actions/survey', async (call) => {
  const merchant = requireOwnProfile(call);
  const { state } = call.var;
  const { emails } = await readBody(call, record({ emails: listOf(emailAddress) }));
  const sentAt = currentInstant(state);
  const link = `${merchantPage(state, merchant)}?leaveReview=1`;
  // Mails are noted in the state, one for each address in the list, all with the same link and
  // time.
  state.observations.mails.push(...emails.map((to) => ({ kind: 'review-survey' as const, to, link, sentAt })));
  return answerNothing(call);
});

reviews.post('/api/v1/merchants/:merchant/reviews/:review/reply', async (call) => {
  // With this check and the search among the same merchant's reviews, merchants reply only to
  // their own.
  requireOwnProfile(call);
  const review = requireByIdentifier(visibleReviews(call), call.req.param('review'));
  const { body } = await readBody(call, record({ body: text }));
  // Nothing is awaited between this check and the write, so two replies at once can't both pass.
  if (review.reply !== null) throw new Refusal(409, 'The review has its answer', errorCodes.alreadyExists);
  review.reply = { body, status: 'APPROVED' };
  return call.json({ reply: review.reply });
});
