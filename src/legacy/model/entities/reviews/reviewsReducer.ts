/*
 * Holds reviews in an ordered map by id, so they keep the order in which they first came in.
 * Normalized records and new reviews are converted here by `toReview`, while `REVIEWS_GOT` brings
 * finished models.
 */
import { OrderedMap } from 'immutable';
import { createReducer } from '../../createReducer';
import { deepMerge } from '../../deepMerge';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { changeRecord, mergeRecords } from '../records';
import { type ReviewModel, toReview } from './ReviewModel';
import { REVIEW_ADDED, REVIEW_REPLY_ADDED, REVIEWS_GOT } from './reviewActions';
import { toReviewReply } from './toReviewReply';

type Reviews = OrderedMap<string, ReviewModel>;

/** What customers wrote about merchants, by id. */
export const reviewsReducer = createReducer<Reviews>(OrderedMap(), {
  [ENTITIES_NORMALIZED]: (reviews, tables: NormalizedEntities) => mergeRecords(reviews, tables.reviews, toReview),
  [REVIEWS_GOT]: (reviews, received: Iterable<ReviewModel>) =>
    reviews.withMutations((merged) => {
      for (const review of received) {
        // A review that is already held keeps its place and is merged; a new one goes to the end.
        merged.update(review.get('id'), (held) => (held ? deepMerge(held, review) : review));
      }
    }),
  // Replaces a held review with the same id instead of merging the two.
  [REVIEW_ADDED]: (reviews, payload: { review: unknown }) => {
    const review = toReview(payload.review);
    return reviews.set(review.get('id'), review);
  },
  // The text is wrapped as a reply, which gives it the default status APPROVED.
  [REVIEW_REPLY_ADDED]: (reviews, { id, reply }: { id: string; reply: string }) =>
    changeRecord(reviews, id, (review) => review.set('reply', toReviewReply({ body: reply }))),
});
