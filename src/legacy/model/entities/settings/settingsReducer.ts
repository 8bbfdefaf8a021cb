import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const settingsReducer = createReducer(ImmutableMap<string, unknown>(), {});
