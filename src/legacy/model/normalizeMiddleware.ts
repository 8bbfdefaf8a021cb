/*
 * Catches actions that carry `NORMALIZE_ENTITIES`, splits their payload into tables and dispatches
 * these as an action of their own. The caller gets the same data back, with `result` holding the
 * ids.
 */
import { noop } from '@/services/primitives/noop';
import type { Middleware, NormalizeRequest } from './Dispatch';
import { entitiesNormalized } from './entitiesNormalized';
import { normalize } from './normalize';

const isNormalizeRequest = (action: unknown): action is Partial<NormalizeRequest> =>
  typeof action === 'object' && action !== null && 'NORMALIZE_ENTITIES' in action;

/** Turns server records into the entity tables; the reducers see only the tables. */
export const normalizeMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const request = isNormalizeRequest(action) ? action.NORMALIZE_ENTITIES : undefined;
    // Everything else passes unchanged; a request itself ends here and does not reach `next`.
    if (!request) return next(action);
    if (request.payload === undefined || request.payload === null) throw new Error('No data to normalize.');
    if (!request.meta?.schema) throw new Error('No schema attached to the action.');

    const data = normalize(request.payload, request.meta.schema);
    dispatch(entitiesNormalized(data.entities)).catch(noop);
    return { data };
  };
