import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../createReducer';

/** Part of the entity tree, though nothing in the app reads or writes it. */
export const prospectsReducer = createReducer(ImmutableMap<string, unknown>(), {});
