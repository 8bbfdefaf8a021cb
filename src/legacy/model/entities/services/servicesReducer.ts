/*
 * Merges each answer into the services already held, so that fields and lookups add up instead of
 * being replaced. The flag `recommended` is the exception: it is worked out anew at each
 * recommendation.
 */
import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../../createReducer';
import { deepMerge } from '../../deepMerge';
import { applyRelationsToServices, type ReceivedServices } from './applyRelationsToServices';
import type { ServiceModel, ServiceRelations } from './ServiceModel';
import { RECOMMENDED_SERVICES_GOT, SERVICES_GOT } from './serviceActions';

type Services = ImmutableMap<string, ServiceModel>;

/**
 * Walks the kinds of the held service: 'a' held and 'b' incoming under `category` give both.
 */
const unite = (held: ServiceRelations, incoming: ServiceRelations): ServiceRelations =>
  held.map((ids, kind) => ids.union(incoming.get(kind))) as unknown as ServiceRelations;

/**
 * The callback runs for ids on both sides; a service on one side alone is taken as it is.
 */
const merge = (services: Services, received: Services): Services =>
  services.mergeWith(
    (held, incoming) =>
      deepMerge(held, incoming.set('relations', unite(held.get('relations'), incoming.get('relations')))),
    received,
  );

/** The services that were looked up, by id. */
export const servicesReducer = createReducer<Services>(ImmutableMap(), {
  [SERVICES_GOT]: (services, payload: ReceivedServices = {}) => merge(services, applyRelationsToServices(payload)),
  [RECOMMENDED_SERVICES_GOT]: (services, { services: received }: ReceivedServices = {}) => {
    const recommended = applyRelationsToServices({ services: received });
    // Runs over the merged map, not the answer, so that services missing from the answer lose
    // their flag.
    return merge(services, recommended).map((service, id) => service.set('recommended', recommended.has(id)));
  },
});
