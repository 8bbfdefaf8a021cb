import { minutesToMilliseconds } from '../utils/date';

export const pageSizes = {
  CUSTOMER_LOST_REQUESTS: 10,
  CUSTOMER_ONGOING_REQUESTS: 10,
  MERCHANT_QUOTES: 20,
  MERCHANT_TAG_SUGGESTIONS: 10,
  NOTIFICATIONS: 20,
  REVIEWS: 20,
  SUGGESTIONS: 5,
} as const;

/** In milliseconds. */
export const pollingIntervals = {
  CUSTOMER_ONGOING_REQUESTS: minutesToMilliseconds(10),
  MERCHANT_GET_PHONE_NUMBER: 5000,
  MERCHANT_QUOTES: minutesToMilliseconds(5),
} as const;

/** After how many milliseconds the polling of the same name gives up. */
export const timeouts = { MERCHANT_GET_PHONE_NUMBER: minutesToMilliseconds(3) } as const;
