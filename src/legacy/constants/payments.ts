/*
 * The ways to pay, the choices offered for them, and the states of a transaction. Each key equals
 * its value, so the types are taken from the keys.
 */
import { Map } from './collections';

export const paymentMethods = {
  APPLE_IAP: 'APPLE_IAP',
  BANK_TRANSFER: 'BANK_TRANSFER',
  PAYPAL: 'PAYPAL',
  STRIPE: 'STRIPE',
} as const;

export type PaymentMethod = keyof typeof paymentMethods;

/**
 * A subset of the methods above: neither bank transfers nor in-app purchases can recharge
 * automatically.
 */
export const autorechargePaymentMethods = { PAYPAL: 'PAYPAL', STRIPE: 'STRIPE' } as const;

export type AutorechargePaymentMethod = keyof typeof autorechargePaymentMethods;

/**
 * Gives an immutable map, so its fields are read with `get('id')` and `get('label')`.
 */
const option = (id: PaymentMethod, label: string) => Map({ id, label });

/** What a choice of payment methods offers; `label` is a text's key. */
export const paymentMethodsOptions = {
  APPLE_IAP: option('APPLE_IAP', 'global.generic.appStore'),
  BANK_TRANSFER: option('BANK_TRANSFER', 'global.generic.transfer'),
  PAYPAL: option('PAYPAL', 'global.generic.paypal'),
  STRIPE: option('STRIPE', 'global.generic.creditCard'),
} as const;

export const transactionStatuses = { CANCELLED: 'CANCELLED', CONFIRMED: 'CONFIRMED', PENDING: 'PENDING' } as const;

export type TransactionStatus = keyof typeof transactionStatuses;
