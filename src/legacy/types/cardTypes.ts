import type { OneOf } from './oneOf';

/** The brands that a stored card may have. */
export const cardTypes = {
  AMERICAN_EXPRESS: 'American Express',
  MASTERCARD: 'MasterCard',
  POSTE_PAY: 'Poste Italiane',
  UNKNOWN: 'Unknown',
  VISA: 'Visa',
} as const;

/** Brands that are not accepted. */
export const invalidCardTypes = {
  DINERS_CLUB: 'Diners Club',
  DISCOVER: 'Discover',
  JCB: 'JCB',
  UNION_PAY: 'UnionPay',
} as const;

export const allCardTypes = { ...cardTypes, ...invalidCardTypes } as const;

export type CardType = OneOf<typeof cardTypes>;
