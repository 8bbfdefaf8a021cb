import { Map as ImmutableMap, type MapOf } from 'immutable';

type Named = { get(name: 'id' | 'name'): unknown };

/** A service as a choice of a form's field. */
export const mapServiceToOption = (service: Named): MapOf<{ id: string; name: string }> =>
  ImmutableMap({ id: String(service.get('id')), name: String(service.get('name')) });

/** What such a field holds. */
export const mapServiceToOptionValue = (service: Named): MapOf<{ id: string }> =>
  ImmutableMap({ id: String(service.get('id')) });
