/** Names of a merchant quote's fields. */
export const merchantQuoteProps = {
  BILLING_METHOD: 'billingMethod',
  PAID_CREDIT_COST: 'paidCreditCost',
  TYPE: 'type',
  UNREAD_MESSAGES: 'unreadMessages',
} as const;
