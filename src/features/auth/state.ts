import { Map as ImmutableMap, List } from 'immutable';

const initialState = ImmutableMap({
  actions: List<string>(),
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
