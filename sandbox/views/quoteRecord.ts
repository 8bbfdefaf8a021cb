/*
 * Builds the part of a quote that customer and merchant views share. Price and messages go through
 * their own record functions, and the conversation helpers supply the first answer and the unread
 * count for the given reader.
 */
import type { Quote } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { countUnread, firstAnswers, messagesOf } from '../state/conversation.ts';
import { messageRecord } from './messageRecord.ts';
import { priceRecord } from './priceRecord.ts';

/**
 * Any review counts, even a BLOCKED one, which ratingOf leaves out.
 */
export const isReviewed = (state: State, quoteId: number): boolean =>
  state.reviews.some((review) => review.quoteId === quoteId);

/** What both sides see of a quote, with the conversation about it; `readerId` is whose unread messages count. */
export const quoteRecord = (state: State, quote: Quote, readerId: number) => ({
  id: quote.id,
  uuid: quote.uuid,
  _status: quote.status,
  won: quote.won,
  type: quote.type,
  price: priceRecord(quote.price),
  createdAt: quote.createdAt,
  hiredAt: quote.hiredAt,
  merchantFirstAnswerAt: firstAnswers(state, quote.id).merchant,
  reviewed: isReviewed(state, quote.id),
  unreadMessages: countUnread(state, quote.id, readerId),
  messages: messagesOf(state, quote.id).map((message) => messageRecord(state, message)),
});
