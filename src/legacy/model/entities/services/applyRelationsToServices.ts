import { type Map as ImmutableMap, Map as toMap, Set as toSet } from 'immutable';
import { mapObjectValues } from '../../../utils/record';
import type { Relation } from './relations';
import { type ServiceModel, type ServiceRelations, toService } from './ServiceModel';

export type ReceivedServices = {
  relations?: Readonly<Partial<Record<Relation, Iterable<unknown>>>>;
  services?: Iterable<unknown>;
};

/** Services by id, each with what they were looked up under. */
export const applyRelationsToServices = ({
  relations = {},
  services = [],
}: ReceivedServices): ImmutableMap<string, ServiceModel> => {
  const related = mapObjectValues(relations)((ids) => toSet(ids));
  return toMap(
    [...services].map((raw) => {
      const service = toService(raw).update('relations', (none) => none.merge(related) as unknown as ServiceRelations);
      return [service.get('id'), service];
    }),
  );
};
