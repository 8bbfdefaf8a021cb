import { type Map as ImmutableMap, OrderedMap } from 'immutable';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const messagesReducer = createReducer(OrderedMap<string, ImmutableMap<string, unknown>>(), {});
