import { Map as ImmutableMap, type List } from 'immutable';

const initialState = ImmutableMap({
  merchants: null as List<unknown> | null,
  tagPreferences: ImmutableMap<string, unknown>(),
  tagsPreferences: null as List<string> | null,
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
