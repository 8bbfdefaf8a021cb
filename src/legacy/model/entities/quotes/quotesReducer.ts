import { Map as ImmutableMap, List } from 'immutable';
import { combineReducers } from '@/services/primitives/combineReducers';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const quotesReducer = combineReducers({
  customer: createReducer(ImmutableMap<string, ImmutableMap<string, unknown>>(), {}),
  merchant: createReducer(List<ImmutableMap<string, unknown>>(), {}),
});
