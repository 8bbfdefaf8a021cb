/**
 * Kinds of a merchant's phone and the states of its verification; each key equals its value, so
 * the types come from the keys.
 */
export const merchantPhoneTypes = {
  LANDLINE: 'LANDLINE',
  MOBILE: 'MOBILE',
  TOLL_FREE: 'TOLL_FREE',
  UNKNOWN: 'UNKNOWN',
} as const;

export type MerchantPhoneType = keyof typeof merchantPhoneTypes;

export const merchantPhoneVerificationStatuses = {
  PENDING: 'PENDING',
  REJECTED: 'REJECTED',
  VERIFIED: 'VERIFIED',
} as const;

export type MerchantPhoneVerificationStatus = keyof typeof merchantPhoneVerificationStatuses;
