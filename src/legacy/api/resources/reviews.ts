import { defineRoute } from '../defineRoute';

export const reviews = {
  CHECK_AVAILABILITY: defineRoute('GET', 'merchants/:merchantId/reviews/availability'),
  CREATE: defineRoute('POST', 'merchants/:merchantId/reviews'),
  GET_PUBLIC_REVIEWS: defineRoute('GET', 'aggregate/public/merchants/:merchantUuid/reviews'),
  GET_REVIEW: defineRoute('GET', 'aggregate/global/merchants/:merchantId/reviews/:reviewId'),
  GET_REVIEWS: defineRoute('GET', 'aggregate/global/merchants/:merchantId/reviews'),
  REPLY: defineRoute('POST', 'merchants/:merchantId/reviews/:reviewId/reply'),
};
