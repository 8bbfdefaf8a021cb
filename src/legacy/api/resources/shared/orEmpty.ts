import { Map, type MapOf } from '@/services/collections/immutable';

/** Screens look into some records without asking whether the server sent them. */
export const orEmpty = <Fields extends Record<string, unknown>>(
  record: MapOf<Fields> | undefined,
): MapOf<Partial<Fields>> => record ?? Map({});
