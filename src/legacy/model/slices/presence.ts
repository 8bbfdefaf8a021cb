import { List, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';

export const PRESENCE_GOT = 'PRESENCE_GOT';

export type Presence = MapOf<{ status: 'offline' | 'online'; userUuid: string }>;

export const presenceReducer = createReducer(List<Presence>(), {
  [PRESENCE_GOT]: (_, presence: List<Presence>) => presence,
});
