/*
 * Extends the shared quoteRecord with what concerns the merchant alone, such as billing, refunds
 * and credits paid, and nests the request as merchantRequestRecord shows it.
 */
import type { Quote } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import type { RequestOfMerchant } from '../state/requestOfMerchant.ts';
import { merchantRequestRecord } from './merchantRequestRecords.ts';
import { quoteRecord } from './quoteRecord.ts';
import { wholeCredits } from './walletRecord.ts';

/** The merchant's own quote with the request that it answers. */
export function merchantQuoteRecord(state: State, quote: Quote, shown: RequestOfMerchant) {
  // Kept in a variable because body and lastMessageAt below are read from its messages. The
  // merchant's user is the reader whose unread messages count.
  const record = quoteRecord(state, quote, shown.merchant.userId);
  const { paidCreditCostInCents } = quote;
  // The first message serves as the quote's body and the last one dates it; without messages both
  // are undefined. A paid cost of 250 hundredths becomes 2 credits, while an empty or zero cost
  // passes through as it is.
  return {
    ...record,
    status: quote.status,
    archived: quote.archivedAt !== null,
    billingMethod: quote.billingMethod,
    billingReason: quote.billingReason,
    body: record.messages[0]?.body,
    claimedAt: quote.claimedAt,
    creditsGuaranteeExpirationDate: quote.creditsGuaranteeExpirationDate,
    lastMessageAt: record.messages.at(-1)?.createdAt,
    merchant: quote.merchantId,
    merchantQuoteInterestStatus: quote.interestStatus,
    merchantSeenAt: quote.merchantSeenAt,
    paidCreditCost: paidCreditCostInCents && wholeCredits(paidCreditCostInCents),
    paidCreditCostInCents,
    phoneSharingChannel: shown.request.phoneNumberShared ? shown.request.phoneSharingChannel : null,
    refundStatus: quote.refundStatus,
    refundRequestedAt: quote.refundRequestedAt,
    refundedAt: quote.refundedAt,
    reviewRequestStatus: quote.reviewRequestStatus,
    request: merchantRequestRecord(state, shown),
  };
}
