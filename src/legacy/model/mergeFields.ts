import type { MapOf } from 'immutable';

/** Sets several fields at once. Unlike `merge` of the collection it keeps the map's type. */
export const mergeFields = <Fields extends Record<PropertyKey, unknown>>(
  map: MapOf<Fields>,
  fields: Partial<Fields>,
): MapOf<Fields> => map.merge(fields) as unknown as MapOf<Fields>;
