import type { List, MapOf } from 'immutable';
import { getInstance } from '../getInstance';
import { toText } from '../toText';
import { map as mapQuote, type QuoteFields, QuoteModel, type ServerQuote } from './QuoteModel';

/** A quote as the customer sees it. Merchant, messages and request are ids. */
export type CustomerQuoteModel = MapOf<
  QuoteFields & {
    merchant: string;
    /** Absent until the merchant has written more than the quote. */
    merchantFirstAnswerAt?: string;
    messages: List<string>;
    request: string;
    reviewed: boolean;
    /** When to ask the customer for a review. */
    reviewFlow?: MapOf<{ snoozed?: boolean; triggerAt?: string | null }>;
    /** When the customer opened it; empty before. */
    seenAt: string;
  }
>;

export const CustomerQuoteModel = QuoteModel.merge({ reviewed: false, seenAt: '' });

export const map = (quote: ServerQuote & { merchant: unknown; request: unknown }) => ({
  ...mapQuote(quote),
  merchant: toText(quote.merchant),
  request: toText(quote.request),
});

export const toCustomerQuote = (raw: unknown): CustomerQuoteModel => getInstance(raw, CustomerQuoteModel, map);
