import type { Merchant } from '../data/types/merchants.ts';
import type { JobRequest, Quote, RequestView } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { findByIdentifier, related } from './find.ts';

/** A request as one merchant has to do with it. */
export type RequestOfMerchant = { request: JobRequest; merchant: Merchant; view: RequestView; quote?: Quote };

const isShown = ({ approvedAt, status }: JobRequest) =>
  approvedAt !== null && (status === 'APPROVED' || status === 'CLOSED' || status === 'DELETED');

/** Everything that ever reached the merchant's inbox and wasn't withdrawn by the staff before a quote was made. */
export const requestsOfMerchant = (state: State, merchant: Merchant): RequestOfMerchant[] =>
  state.requestViews
    .filter(({ merchantId }) => merchantId === merchant.id)
    .map((view) => ({
      view,
      merchant,
      request: related(state.requests, view.requestId),
      quote: state.quotes.find(
        ({ requestId, merchantId }) => requestId === view.requestId && merchantId === merchant.id,
      ),
    }))
    .filter(({ request, quote }) => quote !== undefined || isShown(request));

export function findRequestOfMerchant(state: State, merchant: Merchant, identifier: string) {
  const id = findByIdentifier(state.requests, identifier)?.id;
  return requestsOfMerchant(state, merchant).find(({ request }) => request.id === id);
}
