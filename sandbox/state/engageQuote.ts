import type { BillingReason, Quote } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { currentInstant } from './currentTime.ts';
import { related } from './find.ts';
import { hasActiveFlat } from './hasActiveFlat.ts';

/**
 * The customer takes up a quote for the first time: this is what merchants pay for. Gives the charge in hundredths of a
 * credit, which is 0 for a quote that was engaged before and for a merchant with a flat rate.
 */
export function engageQuote(state: State, quote: Quote, billingReason: BillingReason): number {
  if (quote.status !== 'NEW' && quote.status !== 'VIEWED') return 0;
  quote.status = 'ENGAGED';
  if (quote.billingMethod !== 'PPE') return 0;

  const { userId } = related(state.merchants, quote.merchantId);
  const wallet = state.wallets.find((candidate) => candidate.userId === userId);
  if (wallet === undefined) throw new Error(`The merchant ${quote.merchantId} has no wallet`);
  const { tagId, location } = related(state.requests, quote.requestId);
  const tag = related(state.tags, tagId);
  const isFlat = hasActiveFlat(state, wallet);
  const charge = isFlat ? 0 : tag.quoteCostInCents.avg;
  const isDirect = state.requestViews.some(
    ({ requestId, merchantId, contactType }) =>
      requestId === quote.requestId && merchantId === quote.merchantId && contactType === 'DIRECT',
  );

  wallet.creditsInCents -= charge;
  quote.billingReason = billingReason;
  quote.paidCreditCostInCents = charge;
  state.balanceEntries.push({
    uuid: crypto.randomUUID(),
    userId,
    createdAt: currentInstant(state),
    creditAmountInCents: isFlat ? null : -charge,
    details: `${tag.name} a ${related(state.towns, location.townId).city}`,
    isFlat,
    link: `/dashboard/merchant/quotes/${quote.uuid}`,
    reason: isDirect ? 'QUOTE_ENGAGEMENT_FROM_DIRECT_REQUEST' : 'QUOTE_ENGAGEMENT_FROM_GENERIC_REQUEST',
  });
  return charge;
}
