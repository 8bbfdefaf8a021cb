/** What an entry of a conversation is. All but "message" and "quote" are notices of the marketplace. */
export const messagesType = {
  CUSTOMER_CALL_ME: 'PRO092',
  CUSTOMER_HIRED_MERCHANT: 'PRO041',
  CUSTOMER_PHONE_NUMBER_SHARED: 'PRO022',
  MERCHANT_DIRECT_CONTACT_TRIAL_PUSH: 'direct_contact_trial_push',
  MERCHANT_REVIEW_REQUEST: 'PRO231',
  MESSAGE: 'message',
  PRO042: 'PRO042',
  PRO043: 'PRO043',
  PRO047: 'PRO047',
  PRO048: 'PRO048',
  PRO059: 'PRO059',
  PRO112: 'PRO112',
  QUOTE: 'quote',
  USR078: 'USR078',
  USR081: 'USR081',
} as const;
