import { Map as ImmutableMap } from 'immutable';

const initialState = ImmutableMap({
  messages: ImmutableMap<string, unknown>(),
  quotes: ImmutableMap<string, unknown>(),
  requestsMakeAQuoteInfo: ImmutableMap<string, unknown>(),
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
