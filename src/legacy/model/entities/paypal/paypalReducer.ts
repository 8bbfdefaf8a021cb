/*
 * Holds the one linked account, made into a record by toPaypal, from being read or linked until it
 * is unlinked.
 */
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';
import { type PaypalModel, toPaypal } from './PaypalModel';

export const PAYPAL_GOT = 'PAYPAL_GOT';
export const PAYPAL_LINKED = 'PAYPAL_LINKED';
export const PAYPAL_UNLINKED = 'PAYPAL_UNLINKED';

/** Null while no account is linked, or when nobody could say. */
export const paypalReducer = createReducer<PaypalModel | null>(null, {
  // The check comes first because toPaypal would make an empty record of a missing account, which
  // would pass for a linked one.
  [PAYPAL_GOT]: (held, account?: unknown) => (account ? keepEqual(held, toPaypal(account)) : null),
  [PAYPAL_LINKED]: (_, account: unknown) => toPaypal(account),
  [PAYPAL_UNLINKED]: () => null,
});
