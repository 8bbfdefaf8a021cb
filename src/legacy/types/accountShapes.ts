/*
 * Describes the account and payment data that components read from immutable maps. The shapes
 * nest: a user may have a wallet, a wallet may have an autorecharge, and that may have a price.
 * Optional fields read as undefined, so each such step needs a check before the next get.
 */
import type { List } from 'immutable';
import type { AutorechargePaymentMethod, PaymentMethod, TransactionStatus } from '../constants/payments';
import type { Role } from '../model/roles';
import type { CardType } from './cardTypes';
import type { MapShape } from './MapShape';
import type { ReadableRecord } from './ReadableRecord';

/**
 * The three amounts come together: where a price has this map, none of them is missing.
 */
type Amounts = MapShape<{ grossAmount: number; netAmount: number; vatAmount: number }>;

export type ProductPricePropTypes = MapShape<{
  discountAmount: number;
  discountPercentage: number;
  /**
   * Either set of amounts may be absent, while the two discount figures are required.
   */
  discounted?: Amounts;
  full?: Amounts;
}>;

export type AutorechargePropTypes = MapShape<{
  active?: boolean;
  canActivate: boolean;
  credits?: number;
  paymentMethod?: AutorechargePaymentMethod;
  price?: ProductPricePropTypes;
}>;

export type WalletPropTypes = MapShape<{
  autorecharge?: AutorechargePropTypes;
  credits: number;
  flatExpiresAt?: string;
  hasActiveFlat: boolean;
}>;

export type MePropTypes = MapShape<{
  email: string;
  id: string;
  /**
   * Fields of these records read as unknown, so narrow them before use.
   */
  merchants: List<ReadableRecord>;
  name: string;
  passwordChangedAt?: string;
  roles: List<Role>;
  surname: string;
  wallet?: WalletPropTypes;
}>;

export type BillingAddressPropTypes = MapShape<{
  city?: string;
  country?: string;
  id: string;
  lastTransactionDate?: string;
  name: string;
  streetAddress?: string;
  streetNumber?: string;
  taxCode?: string;
  valid: boolean;
  vatCode?: string;
  zipCode?: string;
}>;

export type CardPropTypes = MapShape<{
  /**
   * Admits the accepted brands and 'Unknown'; a brand such as 'JCB' doesn't fit.
   */
  brand: CardType;
  expired: boolean;
  expiringMonth: string;
  expiringYear: string;
  hash: string;
  id: string;
  /**
   * Text, so that leading zeros survive, as in '0042'.
   */
  last4Digits: string;
  name: string;
  persisted?: boolean;
  primary: boolean;
  token?: string;
}>;

export type CreditPackPropTypes = MapShape<{
  autorecharge: boolean;
  bestSeller: boolean;
  createdAt?: string;
  credits?: number;
  flat: boolean;
  flatExpiresAt?: string;
  id: string;
  name: string;
  price: ProductPricePropTypes;
  promo: boolean;
  promoExpiresAt?: string;
}>;

/**
 * An empty map fits too, as both fields are optional.
 */
export type PayPalPropTypes = MapShape<{ createdAt?: string; email?: string }>;

export type TransactionPropTypes = MapShape<{
  description: string;
  id: string;
  paymentMethod: PaymentMethod;
  receipt?: string;
  status: TransactionStatus;
}>;
