import { Map as ImmutableMap, List } from 'immutable';

const initialState = ImmutableMap({
  actions: List<string>(),
  formDefinitions: List<unknown>(),
  merchantsPrices: ImmutableMap<string, unknown>(),
  publicMerchantReviews: ImmutableMap<string, unknown>(),
  requestMakerForm: ImmutableMap<string, unknown>(),
  requests: ImmutableMap<string, unknown>(),
  selfPhoneNumbers: null as List<unknown> | null,
  tags: List<unknown>(),
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
