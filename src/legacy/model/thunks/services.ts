/*
 * Loads services from the server and stores them, either as recommendations or together with the
 * relation by which they were asked for. The exported thunks just build a route and the relations;
 * the shared `load` makes the call and dispatches the given action type if it succeeds.
 */
import type { ApiRoute } from '../../api/ApiAction';
import { createThunk } from '../createThunk';
import type { StoreApi } from '../Dispatch';
import type { ReceivedServices } from '../entities/services/applyRelationsToServices';
import type { Relation } from '../entities/services/relations';
import { RECOMMENDED_SERVICES_GOT, SERVICES_GOT } from '../entities/services/serviceActions';

/** The services that merchants offer are open to everybody. */
const load = async (
  { dispatch }: StoreApi,
  type: string,
  route: ApiRoute,
  relations?: ReceivedServices['relations'],
) => {
  // No login is sent. `relations` stays undefined for recommendations, which belong to no group or
  // merchant.
  const response = await dispatch<unknown[]>({ API: { auth: false, route } });
  if (response.ok) await dispatch({ type, payload: { relations, services: response.payload } });
  return response;
};

/** Services that go with those already chosen. */
export const getRecommendedServices = createThunk(
  ({ services }: { services: Iterable<{ get(name: 'id'): string }> }) =>
    (store) => {
      // Ids '4' and '9' become '4,9'. With nothing chosen the text is empty, and the parameter is
      // still sent.
      const selectedServices = [...services].map((service) => service.get('id')).join(',');
      const query = { selectedServices };
      return load(store, RECOMMENDED_SERVICES_GOT, { domain: 'services', name: 'GET_RECOMMENDED', query });
    },
)({ name: RECOMMENDED_SERVICES_GOT, observable: true });

/**
 * The ids that narrow the query are repeated as relations, so the store can tell to which category
 * and group the services belong.
 */
export const getServicesByGroupId = createThunk(
  ({ categoryId, serviceGroupId }: { categoryId: string; serviceGroupId: string }) =>
    (store) =>
      load(
        store,
        SERVICES_GOT,
        { domain: 'services', name: 'GET_BY_GROUP', params: { categoryId, serviceGroupId } },
        { category: [categoryId], group: [serviceGroupId] },
      ),
)({ name: SERVICES_GOT, observable: true });

/**
 * The relation type serves as a key twice: 'merchant' with id 'm-1' asks for `merchant=m-1` and
 * stores `{ merchant: ['m-1'] }`.
 */
export const getServicesByRelation = createThunk(
  ({ relationId, relationType }: { relationId: string; relationType: Relation }) =>
    (store) =>
      load(
        store,
        SERVICES_GOT,
        { domain: 'services', name: 'GET_BY_RELATION', query: { [relationType]: relationId } },
        { [relationType]: [relationId] },
      ),
)({ name: SERVICES_GOT, observable: true });
