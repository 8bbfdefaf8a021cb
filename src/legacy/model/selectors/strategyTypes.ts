/** Names of the questions that one selector answers; each selector knows some of them. */

export const merchantStrategyTypes = { BY_ME: 'BY_ME' } as const;

/**
 * `as const` keeps each value a literal type instead of a plain string, here and in the other
 * groups.
 */
export const phoneStrategyTypes = {
  BY_LAST_UPDATED_VERIFIED: 'BY_LAST_UPDATED_VERIFIED',
  BY_NUMBER: 'BY_NUMBER',
} as const;

export const reviewStrategyTypes = { BY_MERCHANT_ID: 'BY_MERCHANT_ID' } as const;

/**
 * `servicesSelector` has no branch for the score, since it is the order used whenever BY_NAME is
 * not given.
 */
export const serviceStrategyTypes = {
  BY_RECOMMENDATION_SCORE: 'BY_RECOMMENDATION_SCORE',
  BY_RECOMMENDED_SERVICES: 'BY_RECOMMENDED_SERVICES',
} as const;

export const tagStrategyTypes = { BY_SERVICE: 'BY_SERVICE' } as const;

export const transactionStrategyTypes = {
  BY_PAYMENT_METHOD: 'BY_PAYMENT_METHOD',
  BY_PAYMENT_METHOD_AND_STATUS: 'BY_PAYMENT_METHOD_AND_STATUS',
} as const;

/**
 * Every key must equal its value: `Strategy` is made from the keys, whereas selectors compare the
 * values. A key spelled otherwise would type-check in a call and match nothing.
 */
export const strategyTypes = {
  ...merchantStrategyTypes,
  ...phoneStrategyTypes,
  ...reviewStrategyTypes,
  ...serviceStrategyTypes,
  ...tagStrategyTypes,
  ...transactionStrategyTypes,
  BY_ARCHIVED: 'BY_ARCHIVED',
  BY_AUTORECHARGE: 'BY_AUTORECHARGE',
  BY_CONTEXT: 'BY_CONTEXT',
  BY_DOMAIN: 'BY_DOMAIN',
  BY_FIRST: 'BY_FIRST',
  BY_ID: 'BY_ID',
  BY_IDS: 'BY_IDS',
  BY_LAST: 'BY_LAST',
  BY_LOST: 'BY_LOST',
  BY_MORPH: 'BY_MORPH',
  BY_NAME: 'BY_NAME',
  BY_NEXT: 'BY_NEXT',
  BY_ONGOING: 'BY_ONGOING',
  BY_ORDINARY: 'BY_ORDINARY',
  BY_PATHS: 'BY_PATHS',
  BY_PREV: 'BY_PREV',
  BY_PRIMARY: 'BY_PRIMARY',
  BY_PROMO: 'BY_PROMO',
  BY_PROP: 'BY_PROP',
  BY_PROP_IN: 'BY_PROP_IN',
  BY_STATUS: 'BY_STATUS',
  BY_STATUS_AND_TYPE: 'BY_STATUS_AND_TYPE',
  BY_TOTAL_AMOUNT: 'BY_TOTAL_AMOUNT',
  BY_TYPE: 'BY_TYPE',
  BY_UUID: 'BY_UUID',
  BY_VALID: 'BY_VALID',
} as const;

/**
 * Covers all the names, so the compiler does not notice one that a selector does not handle;
 * `messagesSelector`, for example, then returns every message.
 */
export type Strategy = keyof typeof strategyTypes;
