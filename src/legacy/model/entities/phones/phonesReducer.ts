import { Map as ImmutableMap } from 'immutable';
import { combineReducers } from '@/services/primitives/combineReducers';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const phonesReducer = combineReducers({
  customer: createReducer(ImmutableMap<string, ImmutableMap<string, unknown>>(), {}),
});
