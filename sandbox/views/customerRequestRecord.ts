/*
 * Builds the customer's view of one request: the shared requestRecord, extended with the phone,
 * the tag and the quotes made on it. Each quote brings its conversation from quoteRecord and a
 * profile of the merchant behind it. The request's customerId is handed down as the reader, so
 * unread messages are counted from the customer's side.
 */
import type { JobRequest, Quote } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { phoneOfRequest } from '../state/customerPhones.ts';
import { related } from '../state/find.ts';
import { locationRecord } from './locationRecord.ts';
import { merchantPage, servicesOf } from './merchantRecord.ts';
import { quoteRecord } from './quoteRecord.ts';
import { ratingOf } from './rating.ts';
import { requestRecord } from './requestRecord.ts';
import { uploadRecord } from './uploadRecord.ts';

/** The merchant behind a quote, as the customer gets to know them. */
function quotingMerchant(state: State, merchantId: number) {
  const merchant = related(state.merchants, merchantId);
  // The phone is cut down to its number, without type or validation state. A merchant with no
  // phone or profile image keeps the empty value, since && stops there.
  return {
    id: merchant.id,
    uuid: merchant.uuid,
    user: merchant.userId,
    userUuid: related(state.users, merchant.userId).uuid,
    name: merchant.name,
    description: merchant.description,
    eligibleForPPE: merchant.eligibleForPPE,
    firstQuote: merchant.firstQuote,
    locality: locationRecord(state, merchant.locality),
    phone: merchant.phone && { number: merchant.phone.number },
    rating: ratingOf(state, merchant.id),
    verified: merchant.verificationStatus === 'VERIFIED',
    certifiedTags: merchant.certifiedTags,
    services: servicesOf(state, merchant.id),
    links: { ...merchant.links, tarvelino: merchantPage(state, merchant) },
    profileImage: merchant.profileImage && uploadRecord(state, merchant.profileImage),
    galleryImages: merchant.galleryImages.map((key) => uploadRecord(state, key)),
    // The app wants the list, but identity papers are nobody else's business.
    verificationDocuments: [],
  };
}

/**
 * In contrast to the merchant's view, the request is a bare id here, because this record already
 * sits inside the request.
 */
const customerQuoteRecord = (state: State, quote: Quote, customerId: number) => ({
  ...quoteRecord(state, quote, customerId),
  request: quote.requestId,
  seenAt: quote.seenAt,
  reviewFlow: quote.reviewFlow,
  merchant: quotingMerchant(state, quote.merchantId),
});

/** The customer's own request with all that came of it. */
export function customerRequestRecord(state: State, request: JobRequest) {
  const phone = phoneOfRequest(state, request);
  // Just these three members leave the tag, so its quote costs stay out of the customer's record.
  const { id, name, uuid } = related(state.tags, request.tagId);
  // Quotes keep the order of the state, and a request without quotes gets an empty list.
  return {
    ...requestRecord(state, request),
    customer: request.customerId,
    hiredFlow: request.hiredFlow,
    rejectionReason: request.rejectionReason,
    taxonomy: { tag: { id, name, uuid } },
    phone: phone && {
      number: phone.number,
      verified: phone.verificationStatus === 'VERIFIED',
      lastUpdatedAt: phone.lastUpdatedAt,
    },
    quotes: state.quotes
      .filter(({ requestId }) => requestId === request.id)
      .map((quote) => customerQuoteRecord(state, quote, request.customerId)),
  };
}
