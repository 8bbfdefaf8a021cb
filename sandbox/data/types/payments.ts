/*
 * Describes the money side of the state: what credits cost, what each user holds, and how it came
 * and went. Packs stand alone, while the records of a user carry a userId, and a transaction or an
 * autorecharge names its pack by packId. These are plain values, so nothing here checks that the
 * user or the pack exists.
 */
import type { Amount, Instant, Uuid } from './primitives.ts';

export type PaymentMethod = 'PAYPAL' | 'STRIPE';

/** Amounts in cents. */
export type PackPrice = { discountAmount: number; discountPercentage: number; full: Amount; discounted: Amount };

export type CreditPack = {
  id: string;
  name: string;
  creditsInCents: number;
  price: PackPrice;
  googlePlayStoreProductId: string | null;
  appleAppStoreProductId: string | null;
  preselected: boolean;
  bestSeller: boolean;
  badge: string | null;
  promo: boolean;
  promoExpiresAt: Instant | null;
  flat: boolean;
  flatExpiresAt: Instant | null;
  autorecharge: boolean;
  createdAt: Instant | null;
};

export type Wallet = {
  userId: number;
  /** Hundredths of a credit; whole credits are these rounded down. */
  creditsInCents: number;
  hasPaid: boolean;
  insolvent: boolean;
  flatExpiresAt: Instant | null;
  /**
   * The type does not tie these fields together: active may be true while packId or paymentMethod
   * is null, so code that recharges has to check both.
   */
  autorecharge: { canActivate: boolean; active: boolean; packId: string | null; paymentMethod: PaymentMethod | null };
};

export type BalanceReason =
  | 'ADJUSTMENT'
  | 'DIRECT_BILLING'
  | 'GIFT'
  | 'PURCHASE'
  | 'QUOTE_ENGAGEMENT'
  | 'QUOTE_ENGAGEMENT_FROM_DIRECT_REQUEST'
  | 'QUOTE_ENGAGEMENT_FROM_GENERIC_REQUEST'
  | 'REFUND'
  | 'REQUEST_DELETED'
  | 'UNLIMITED_CREDITS';

export type BalanceEntry = {
  uuid: Uuid;
  userId: number;
  createdAt: Instant;
  /**
   * Null is allowed here, so a sum over entries has to skip or replace it.
   */
  creditAmountInCents: number | null;
  details: string | null;
  isFlat: boolean;
  link: string | null;
  reason: BalanceReason;
};

export type Card = {
  id: string;
  userId: number;
  brand: 'American Express' | 'MasterCard' | 'Unknown' | 'Visa';
  name: string;
  /**
   * Text, because a number would lose leading zeros: "0042" would become 42.
   */
  last4Digits: string;
  expiringMonth: string;
  expiringYear: string;
  primary: boolean;
};

export type PayPalAccount = { userId: number; email: string; createdAt: Instant };

/** A purchase in an app store, registered once by its token. */
export type Transaction = {
  id: number;
  userId: number;
  packId: string;
  paymentSystem: 'APPLE_IAP' | 'GOOGLE_PLAY_IAP';
  token: string;
  createdAt: Instant;
};
