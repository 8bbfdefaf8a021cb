import { type Map as ImmutableMap, List } from 'immutable';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const billingAddressesReducer = createReducer(List<ImmutableMap<string, unknown>>(), {});
