/*
 * Decodes reviews in two forms, a full one with the author's details and a public one with just a
 * name, as well as the reply to a review. Full reviews and replies also pass a mapper that turns
 * ids into strings, filters the features of the service and trims the reply. The list versions are
 * built from the single ones, so a change to a single review applies to both.
 */
import { list, map, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional, union } from '@/services/codecs/unions';
import { trim } from '../../utils/text';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import { keepKnownFlags, knownTagFeatureFlags } from '../knownFeatures';

/**
 * Literals instead of a plain number limit a rating to 1, 2, 3, 4 or 5; 4.5, 6 and '5' are
 * refused.
 */
const rating = union(t.literal(1), t.literal(2), t.literal(3), t.literal(4), t.literal(5));
const reply = strict({ body: t.string, status: oneOf('APPROVED', 'REJECTED') });

/** The service that the review is about. */
const taxonomy = optional(
  strict({
    tag: map({
      active: t.boolean,
      features: list(t.string),
      id: t.number,
      name: t.string,
      requirePreciseLocation: t.boolean,
      service: optional(t.number),
      slug: t.string,
      uuid: t.string,
    }),
  }),
);

/**
 * A review and its reply have separate sets of statuses: NEW is valid for a review but refused for
 * a reply.
 */
export const makeGetReviewDecoder = () =>
  strict({
    author: strict({
      canceled: t.boolean,
      email: t.string,
      id: t.number,
      name: t.string,
      surname: t.string,
      uuid: t.string,
    }),
    comment: optional(t.string),
    createdAt: t.string,
    id: t.number,
    merchantId: t.number,
    quote: optional(t.number),
    rating,
    reply: optional(reply),
    status: oneOf('APPROVED', 'BLOCKED', 'NEW'),
    taxonomy,
    uuid: t.string,
    verified: t.boolean,
  });

export const makeGetReviewMapper = () => (review: t.TypeOf<ReturnType<typeof makeGetReviewDecoder>>) =>
  changeFields(review, {
    author: (author) => changeFields(author, { id: String }),
    id: String,
    merchantId: String,
    // The service is optional. `about &&` passes undefined on, so the fields inside are changed
    // only when there is a service.
    taxonomy: (about) =>
      about &&
      changeFields(about, {
        tag: (tag) => changeFields(tag, { features: keepKnownFlags(knownTagFeatureFlags) }),
      }),
  });

export const makeGetReviewsDecoder = () => list(makeGetReviewDecoder());

/**
 * The single mapper is made once and then applied to each review in the list.
 */
export const makeGetReviewsMapper = () => (reviews: t.TypeOf<ReturnType<typeof makeGetReviewsDecoder>>) =>
  reviews.map(makeGetReviewMapper());

/** A review as everybody may read it: of its author there is but a name. */
export const makeGetPublicReviewDecoder = () =>
  strict({
    author: t.string,
    comment: optional(t.string),
    createdAt: t.string,
    merchantUuid: t.string,
    rating,
    reply: optional(t.string),
    taxonomy,
    uuid: t.string,
    verified: t.boolean,
  });

/**
 * Public reviews have no mapper: their ids are uuids already, and the features of the service stay
 * as the server sent them.
 */
export const makeGetPublicReviewsDecoder = () => list(makeGetPublicReviewDecoder());

/**
 * Here the reply is required, while a review may come without one.
 */
export const makePostReplyDecoder = () => strict({ reply });

/**
 * ' Grazie! ' becomes 'Grazie!'. The body of a reply that comes inside a full review isn't trimmed
 * by the review mapper.
 */
export const makePostReplyMapper = () => (answer: t.TypeOf<ReturnType<typeof makePostReplyDecoder>>) =>
  changeFields(answer, { reply: (written) => changeFields(written, { body: trim }) });

export const reviews = {
  CHECK_AVAILABILITY: defineRoute('GET', 'merchants/:merchantId/reviews/availability'),
  CREATE: defineRoute('POST', 'merchants/:merchantId/reviews'),
  GET_PUBLIC_REVIEWS: defineRoute('GET', 'aggregate/public/merchants/:merchantUuid/reviews', {
    makeDecoder: makeGetPublicReviewsDecoder,
  }),
  GET_REVIEW: defineRoute('GET', 'aggregate/global/merchants/:merchantId/reviews/:reviewId', {
    makeDecoder: makeGetReviewDecoder,
    makeMapper: makeGetReviewMapper,
  }),
  GET_REVIEWS: defineRoute('GET', 'aggregate/global/merchants/:merchantId/reviews', {
    makeDecoder: makeGetReviewsDecoder,
    makeMapper: makeGetReviewsMapper,
  }),
  REPLY: defineRoute('POST', 'merchants/:merchantId/reviews/:reviewId/reply', {
    makeDecoder: makePostReplyDecoder,
    makeMapper: makePostReplyMapper,
  }),
};
