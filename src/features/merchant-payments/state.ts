import { Map as ImmutableMap, type List } from 'immutable';

const initialState = ImmutableMap({
  balanceEntries: null as List<unknown> | null,
  creditPacks: null as ImmutableMap<string, unknown> | null,
  inAppPurchases: null as List<unknown> | null,
  purchasing: false,
  selectedCreditPack: null as string | null,
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
