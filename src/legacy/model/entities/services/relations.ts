/** Under what a service can be looked up. */
export const relations = {
  CATEGORY: 'category',
  GROUP: 'group',
  MERCHANT: 'merchant',
  PARTNER_LANDING_PAGE: 'partnerLandingPage',
} as const;

export type Relation = (typeof relations)[keyof typeof relations];
