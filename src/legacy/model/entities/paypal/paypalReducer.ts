import type { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../../createReducer';

/** Keeps its first value until the entity is built. */
export const paypalReducer = createReducer<ImmutableMap<string, unknown> | null>(null, {});
