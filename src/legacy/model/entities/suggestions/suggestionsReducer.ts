import { type Map as ImmutableMap, List } from 'immutable';
import { combineReducers } from '@/services/primitives/combineReducers';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const suggestionsReducer = combineReducers({
  SERVICES: createReducer(List<ImmutableMap<string, unknown>>(), {}),
  TAGS: createReducer(List<ImmutableMap<string, unknown>>(), {}),
});
