import type { Merchant } from '../data/types/merchants.ts';
import type { JobRequest, RejectionReason, RequestStatus } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { currentInstant } from './currentTime.ts';
import { distanceBetween } from './distanceBetween.ts';

/** Puts the request into the inbox of every merchant whom it suits or whom the customer chose. */
export function showToMerchants(
  state: State,
  { id: requestId, tagId, location, selectedMerchants }: JobRequest,
  merchants: readonly Merchant[] = state.merchants,
): void {
  for (const { id: merchantId, uuid, locality } of merchants) {
    const isSelected = selectedMerchants.includes(uuid);
    const preference = state.preferences.find((candidate) => {
      const isOffered = candidate.merchantId === merchantId && candidate.tagId === tagId;
      const reach = candidate.maximumWorkingDistance;
      return isOffered && (reach === 'unlimited' || distanceBetween(locality, location) <= Number(reach));
    });
    const isKnown = state.requestViews.some((view) => view.requestId === requestId && view.merchantId === merchantId);
    if (isKnown || (!isSelected && preference === undefined)) continue;
    const contactType = isSelected ? 'DIRECT' : 'GENERIC';
    state.requestViews.push({ requestId, merchantId, contactType, seenAt: null, declinedAt: null });
  }
}

/** What staff or the customer decides about a request; merchants see it once it is approved. */
export function changeRequestStatus(
  state: State,
  request: JobRequest,
  status: RequestStatus,
  rejectionReason: RejectionReason | null = null,
): void {
  request.status = status;
  request.statusChangedAt = currentInstant(state);
  request.rejectionReason = status === 'REJECTED' ? rejectionReason : null;
  if (status === 'APPROVED') {
    request.approvedAt ??= request.statusChangedAt;
    showToMerchants(state, request);
  }
  // The quotes of a deleted request cost their merchants nothing.
  if (status === 'DELETED') {
    for (const quote of state.quotes) if (quote.requestId === request.id) quote.billingReason = 'REQUEST_DELETED';
  }
}
