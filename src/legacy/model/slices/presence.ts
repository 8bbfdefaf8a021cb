/*
 * Keeps a list of users' online states, empty at the start; `keepEqual` decides what a
 * `PRESENCE_GOT` action leaves in it.
 */
import { List, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';
import { keepEqual } from '../entities/records';

export const PRESENCE_GOT = 'PRESENCE_GOT';

export type Presence = MapOf<{ status: 'offline' | 'online'; userUuid: string }>;

export const presenceReducer = createReducer(List<Presence>(), {
  [PRESENCE_GOT]: keepEqual<List<Presence>>,
});
