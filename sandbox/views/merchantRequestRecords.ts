/*
 * Shows a request to a merchant in two shapes, one with a bare tag id and one with customer, tag
 * and quotes spelled out. Both start from commonRecord, which adds the merchant's view and
 * distance to the shared requestRecord. sharedPhone decides how much of the customer's number is
 * visible, so both shapes follow the same rule.
 */
import type { State } from '../data/types/state.ts';
import { phoneOfRequest } from '../state/customerPhones.ts';
import { distanceBetween } from '../state/distanceBetween.ts';
import { related } from '../state/find.ts';
import type { RequestOfMerchant } from '../state/requestOfMerchant.ts';
import { requestRecord } from './requestRecord.ts';
import { wholeCredits } from './walletRecord.ts';

/**
 * The number that the customer shares. A merchant gets it with the customer's first answer; until then its end is
 * hidden.
 */
export function sharedPhone(state: State, { request, quote }: RequestOfMerchant) {
  // A number that isn't shared and a request without a phone end alike, in null.
  const phone = request.phoneNumberShared ? phoneOfRequest(state, request) : undefined;
  if (phone === undefined) return null;
  // Without a quote both comparisons hold, so the number stays masked. Only ENGAGED and HIRED
  // reveal it.
  const masked = quote?.status !== 'ENGAGED' && quote?.status !== 'HIRED';
  // Masking turns +393331234567 into +39333123••••.
  const digits = masked ? phone.number.replace(/\d{4}$/, '••••') : phone.number;
  // Spaces then make that "+39 333 123 ••••". Without the prefix the first group is empty, and
  // trim removes the space it leaves in front.
  return { phone, masked, formatted: digits.replace(/^(\+39)?(.{3})(.{3})/, '$1 $2 $3 ').trim() };
}

/**
 * While the number is masked, phone is null and only formattedPhoneNumber hints at it; the full
 * number must not slip into another member. A verification status other than VERIFIED is reported
 * as PENDING.
 */
function commonRecord(state: State, shown: RequestOfMerchant) {
  const { request, merchant, view } = shown;
  const shared = sharedPhone(state, shown);
  return {
    ...requestRecord(state, request),
    approvedAt: request.approvedAt,
    seenAt: view.seenAt,
    declinedAt: view.declinedAt,
    contactType: view.contactType,
    merchantDistance: { linear: distanceBetween(merchant.locality, request.location) },
    phoneSharingChannel: request.phoneNumberShared ? request.phoneSharingChannel : null,
    formattedPhoneNumber: shared?.formatted ?? null,
    phone:
      shared === null || shared.masked
        ? null
        : {
            number: shared.phone.number,
            status: shared.phone.validationStatus.toLowerCase(),
            validationStatus: shared.phone.validationStatus,
            verificationStatus: shared.phone.verificationStatus === 'VERIFIED' ? 'VERIFIED' : 'PENDING',
          },
  };
}

/** For the newer inbox, which fetches customer and tag by themselves. */
export function inboxRequestRecord(state: State, shown: RequestOfMerchant) {
  // The average cost stands for the price, in hundredths and rounded down to whole credits.
  const { avg } = related(state.tags, shown.request.tagId).quoteCostInCents;
  return {
    ...commonRecord(state, shown),
    pricePPE: wholeCredits(avg),
    pricePPEInCents: avg,
    pricePPR: null,
    pricePPRInCents: null,
    taxonomy: { tag: shown.request.tagId },
  };
}

/** With customer, tag and the other quotes: for the older client, and inside a quote for both. */
export function merchantRequestRecord(state: State, shown: RequestOfMerchant) {
  // The quotes listed are all those on the request, the merchant's own included, but each shows
  // just its date and merchant, not its price or text.
  const { request } = shown;
  const customer = related(state.users, request.customerId);
  const tag = related(state.tags, request.tagId);
  return {
    ...commonRecord(state, shown),
    status: request.status,
    customer: { id: customer.id, name: customer.name, surname: customer.surname },
    pricePPE: wholeCredits(tag.quoteCostInCents.avg),
    quotes: state.quotes
      .filter(({ requestId }) => requestId === request.id)
      .map(({ id, createdAt, merchantId }) => ({
        id,
        createdAt,
        merchant: { id: merchantId, name: related(state.merchants, merchantId).name },
      })),
    taxonomy: { tag: { id: tag.id, name: tag.name, uuid: tag.uuid, features: tag.features } },
  };
}
