/*
 * Turns a raw server review into an immutable record, with its author converted by
 * `toReviewAuthor`. Ids become text, and the texts that people wrote are trimmed.
 */
import type { Map as ImmutableMap, MapOf } from 'immutable';
import { trim } from '../../../utils/text';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';
import { type ReviewAuthorModel, toReviewAuthor } from './ReviewAuthorModel';
import type { ReviewReply } from './toReviewReply';

export type ReviewModel = MapOf<{
  author: ReviewAuthorModel;
  comment?: string;
  createdAt: string;
  id: string;
  merchantId: string;
  rating: number;
  reply?: ReviewReply;
  taxonomy?: ImmutableMap<string, unknown>;
  uuid?: string;
  /** Whether it is about a quote of the merchant. */
  verified: boolean;
}>;

/**
 * A review counts as unverified unless the server says otherwise.
 */
export const ReviewModel = BaseModel.merge({ verified: false });

type ServerReview = {
  author?: object;
  comment?: string | null;
  id: unknown;
  merchantId: unknown;
  reply?: { body?: string } | null;
};

/**
 * An empty or null comment and a null reply become undefined, matching the optional fields of the
 * model. A missing author stays missing instead of being converted.
 */
export const map = (review: ServerReview) => ({
  ...review,
  author: review.author && toReviewAuthor(review.author),
  comment: review.comment ? trim(review.comment) : undefined,
  id: toText(review.id),
  merchantId: toText(review.merchantId),
  reply: review.reply ? { ...review.reply, body: trim(review.reply.body) } : undefined,
});

export const toReview = (raw: unknown): ReviewModel => getInstance(raw, ReviewModel, map);
