import { List, type MapOf } from 'immutable';
import { BaseModel } from '../getInstance';
import { toText } from '../toText';
import type { PriceType } from './priceTypes';
import type { QuoteStatus, WonStatus } from './quoteVocabulary';

export type QuotePriceModel = MapOf<{ hours?: number; maximum?: number; minimum?: number; type: PriceType }>;

export type QuoteFields = {
  _status: QuoteStatus;
  claimedAt?: string;
  createdAt: string;
  hiredAt?: string;
  id: string;
  price: QuotePriceModel;
  refundedAt?: string;
  /** By the user who looks at the quote. */
  unreadMessages: number;
  won: WonStatus;
};

/** What the quotes of customers and of merchants have in common. */
export const QuoteModel = BaseModel.merge({ messages: List() });

export type ServerQuote = { id: unknown; status?: unknown };

/** `_status` is what counts; the server's raw `status` is dropped. */
export const map = ({ status, ...quote }: ServerQuote) => ({
  ...quote,
  id: toText(quote.id),
});
