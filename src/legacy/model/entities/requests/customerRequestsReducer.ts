/*
 * Holds the customer's requests in a map keyed by text id and follows them from arrival to
 * deletion. Server records are merged in, and changes to one request go through `changeRecord`,
 * which ignores ids that aren't held. Requests refer to a phone by its number, so news about a
 * phone has to be carried over to the requests that use it.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { mergeFields } from '../../mergeFields';
import { CUSTOMER_PHONE_VERIFIED } from '../phones/phoneActions';
import { CUSTOMER_QUOTE_HIRED_OPTIMISTIC, type QuoteHired } from '../quotes/quoteActions';
import { changeRecord, mergeRecords, updateFields } from '../records';
import { type CustomerRequestModel, toCustomerRequest } from './CustomerRequestModel';
import * as types from './requestActions';
import { statuses } from './requestVocabulary';

type Requests = ImmutableMap<string, CustomerRequestModel>;

const validate = (request: CustomerRequestModel) => request.set('_status', statuses.VALIDATED);

/** The customer's own requests, by id. */
export const customerRequestsReducer = createReducer<Requests>(ImmutableMap(), {
  [ENTITIES_NORMALIZED]: (requests, tables: NormalizedEntities) =>
    mergeRecords(requests, tables.customerRequests, toCustomerRequest),
  // A deleted request stays in the map, marked by its status and `active: false`;
  // `REQUESTS_CLEANED` is what empties the map.
  [types.CUSTOMER_REQUEST_DELETED_OPTIMISTIC]: (
    requests,
    { id, statusChangedAt }: { id: string; statusChangedAt: string },
  ) =>
    changeRecord(requests, id, (request) =>
      mergeFields(request, { _status: statuses.DELETED, active: false, statusChangedAt }),
    ),
  [CUSTOMER_QUOTE_HIRED_OPTIMISTIC]: (requests, { requestId }: QuoteHired) =>
    changeRecord(requests, requestId, (request) => request.set('hired', true)),
  [types.CUSTOMER_REQUEST_PHONE_UPDATED]: (requests, { id, phone }: types.RequestPhoneUpdated) =>
    changeRecord(requests, id, (request) => {
      // Without a phone in the payload the request stays as it is, its old number included.
      if (!phone) return request;
      const updated = request.set('phone', phone.number);
      // A number that is already verified validates the request right away. Otherwise that waits
      // for `CUSTOMER_PHONE_VERIFIED`.
      return phone.verified ? validate(updated) : updated;
    }),
  [types.CUSTOMER_REQUEST_UPDATED]: (requests, { id, updates }: { id: string; updates: unknown }) =>
    changeRecord(requests, id, (request) => updateFields(request, updates)),
  // Goes through the whole map because several requests can share a number. Those with a different
  // one are returned unchanged.
  [CUSTOMER_PHONE_VERIFIED]: (requests, { number }: { number: string }) =>
    requests.map((request) => (request.get('phone') === number ? validate(request) : request)),
  [types.REQUESTS_CLEANED]: (requests) => requests.clear(),
  // The field is optional, so the first pick starts a new list; later picks are appended in order.
  [types.CUSTOMER_REQUEST_SELECTEDMERCHANT_ADDED]: (
    requests,
    { id, merchantUuid }: { id: string; merchantUuid: string },
  ) =>
    changeRecord(requests, id, (request) =>
      request.update('selectedMerchants', (selected) => (selected ?? List()).push(merchantUuid)),
    ),
});
