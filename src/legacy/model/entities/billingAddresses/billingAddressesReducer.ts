import { List, type MapOf } from 'immutable';
import { createReducer } from '../../createReducer';

/** Where a merchant's invoices go, as the API client gives it. */
export type BillingAddress = MapOf<{ id: string; lastTransactionDate?: string | null; valid: boolean }>;

export const billingAddressesReducer = createReducer<List<BillingAddress>>(List(), {
  BILLING_ADDRESSES_GOT: (_, addresses: List<BillingAddress>) => addresses,
});
