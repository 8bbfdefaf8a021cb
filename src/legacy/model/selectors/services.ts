/*
 * Reads the services from the store, whole or narrowed to the recommended ones and sorted. The
 * strategy picks the subset and a second operand, itself a strategy name, picks the order; the
 * result is memoized for each selector that the factory makes.
 */
import { createSelector } from 'reselect';
import type { Relation } from '../entities/services/relations';
import type { ServiceModel } from '../entities/services/ServiceModel';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { firstOperand, strategyOperand } from './operands';
import { type Strategy, strategyTypes } from './strategyTypes';

export const filterByRecommended = (service: ServiceModel): boolean => Boolean(service.get('recommended'));

/** Finds the services that were looked up under all of the given ids. */
export const filterByRelations =
  (relations: Readonly<Partial<Record<Relation, unknown>>>) =>
  (service: ServiceModel): boolean =>
    Object.entries(relations).every(([kind, id]) =>
      service
        .get('relations')
        .get(kind as Relation)
        ?.has(id),
    );

/** All, or those recommended last: by name, or the least recommended first. */
export const servicesSelector = () =>
  createSelector(
    [(state: RootState) => entitiesSelector(state).get('services'), strategyOperand, firstOperand<Strategy>],
    (services, strategy, order) => {
      // Without this strategy the order is ignored and the stored collection comes back as it is.
      if (strategy !== strategyTypes.BY_RECOMMENDED_SERVICES) return services;
      // Anything but BY_NAME, a missing order included, sorts by score.
      const field = order === strategyTypes.BY_NAME ? 'name' : 'recommendationScore';
      // Ascending, so scores of 2 and 1 come out as 1, 2.
      return services.filter(filterByRecommended).sortBy((service) => service.get(field));
    },
  );
