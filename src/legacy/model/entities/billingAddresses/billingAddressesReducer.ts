/*
 * Holds the billing addresses as one list, empty until `BILLING_ADDRESSES_GOT`, when `keepEqual`
 * gives the next list from the held one and the payload.
 */
import { List } from 'immutable';
import type { makeGetBillingAddressesMapper } from '../../../api/resources/billingAddresses';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

/** Where a merchant's invoices go. */
export type BillingAddresses = ReturnType<ReturnType<typeof makeGetBillingAddressesMapper>>;

export const billingAddressesReducer = createReducer<BillingAddresses>(List(), {
  BILLING_ADDRESSES_GOT: keepEqual<BillingAddresses>,
});
