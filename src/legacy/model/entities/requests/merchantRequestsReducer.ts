/*
 * Keeps the requests that the merchant opened as a list and finds them by uuid. A fetched request
 * enters through `pushState`, while later news is merged into the held one through `change`. What
 * a quote would cost is stored here on the request, and by the same action on the request inside
 * the merchant's quote.
 */
import { List } from 'immutable';
import type { makeGetRequestMapper } from '../../../api/resources/merchantRequests';
import { findByUuid } from '../../../constants/finders';
import { createReducer } from '../../createReducer';
import { deepMerge } from '../../deepMerge';
import { pushState, updateState } from '../listState';
import { toImmutable } from '../toImmutable';
import * as types from './requestActions';

/** A request as a merchant sees it. */
export type MerchantRequest = ReturnType<ReturnType<typeof makeGetRequestMapper>>;

type Requests = List<MerchantRequest>;
type OfRequest<Fields> = Fields & { request: MerchantRequest };

/**
 * From the payload's request the uuid is used for the search, and the rest only if the slot is
 * empty. `toImmutable` lets callers pass plain fields such as `{ seenAt }` before the deep merge.
 */
const change = (state: Requests, request: MerchantRequest, fields: unknown): Requests =>
  updateState({
    callback: (index) => state.update(index, (held) => deepMerge(held ?? request, toImmutable(fields))),
    find: findByUuid(request.get('uuid')),
    state,
  });

/** The requests that the merchant opened. */
export const merchantRequestsReducer = createReducer<Requests>(List(), {
  [types.MERCHANT_REQUEST_GOT]: (state, entity: MerchantRequest) =>
    pushState({
      // Opening a request again merges it into the held copy, so fields added in the meantime,
      // such as `seenAt`, aren't dropped just because the new one lacks them.
      callback: (index) => state.update(index, (held) => deepMerge(held ?? entity, entity)),
      entity,
      find: findByUuid(entity.get('uuid')),
      state,
    }),
  [types.MERCHANT_REQUEST_READ]: (requests, { request, seenAt }: OfRequest<{ seenAt: string }>) =>
    change(requests, request, { seenAt }),
  [types.MERCHANT_REQUEST_MAKE_A_QUOTE_INFO_GOT]: (requests, { request, updates }: OfRequest<{ updates: unknown }>) =>
    change(requests, request, updates),
  [types.MERCHANT_DIRECT_REQUEST_DECLINED]: (requests, { declinedAt, request }: OfRequest<{ declinedAt: string }>) =>
    change(requests, request, { declinedAt }),
  [types.REQUESTS_CLEANED]: (requests) => requests.clear(),
});
