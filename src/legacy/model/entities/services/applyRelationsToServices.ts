/*
 * Turns one answer into service models keyed by id, and writes what the request looked them up
 * under into each model's `relations`. When two records share an id, the later one wins.
 */
import { type Map as ImmutableMap, Map as toMap, Set as toSet } from 'immutable';
import { mapObjectValues } from '../../../utils/record';
import type { Relation } from './relations';
import { ServiceModel, type ServiceRelations, toService } from './ServiceModel';

export type ReceivedServices = {
  relations?: Readonly<Partial<Record<Relation, Iterable<unknown>>>>;
  services?: Iterable<unknown> | null;
};

/** Services by id, each with what they were looked up under. */
export const applyRelationsToServices = ({
  relations = {},
  services,
}: ReceivedServices): ImmutableMap<string, ServiceModel> => {
  const none = ServiceModel.get('relations') as ServiceRelations;
  // Kinds that the lookup doesn't name keep the model's own value: `{ category: ['a'] }` fills
  // `category` alone.
  const related = none.merge(mapObjectValues(relations)((ids) => toSet(ids))) as unknown as ServiceRelations;
  return toMap(
    [...(services ?? [])].map((raw) => {
      // Overwrites `relations` that came with the raw record.
      const service = toService(raw).set('relations', related);
      return [service.get('id'), service];
    }),
  );
};
