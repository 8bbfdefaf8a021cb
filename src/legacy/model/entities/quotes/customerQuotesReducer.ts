/*
 * Holds the customer's quotes in a map keyed by text id and changes them as actions arrive. Server
 * records come in through `mergeRecords`, which merges them into those already held. The other
 * handlers change single quotes through `changeRecord`, so an action for an id that isn't held
 * leaves the map as it was. The hired action is also handled by the customer's requests, so one
 * dispatch updates both sides.
 */
import { Map as ImmutableMap, Seq } from 'immutable';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { mergeFields } from '../../mergeFields';
import { toMerchantQuoteMessage } from '../messages/MerchantQuoteMessageModel';
import {
  MESSAGE_READ_OPTIMISTIC,
  MESSAGES_GOT,
  type MessageRead,
  type ReceivedMessages,
} from '../messages/messageActions';
import { messagesType } from '../messages/messagesType';
import { changeRecord, mergeRecords, updateFields } from '../records';
import { REVIEW_ADDED } from '../reviews/reviewActions';
import { type CustomerQuoteModel, toCustomerQuote } from './CustomerQuoteModel';
import * as types from './quoteActions';
import { activities, statuses, wonStatuses } from './quoteVocabulary';

type Quotes = ImmutableMap<string, CustomerQuoteModel>;

/**
 * A refusal returns the same map. Any other reply moves a quote from NEW to ENGAGED and leaves
 * other statuses alone: a VIEWED quote that gets ACCEPT stays VIEWED.
 */
const engage = (quotes: Quotes, { quoteId, reply }: types.QuoteEngaged): Quotes =>
  reply === activities.REFUSE
    ? quotes
    : changeRecord(quotes, quoteId, (quote) =>
        quote.get('_status') === statuses.NEW ? quote.set('_status', statuses.ENGAGED) : quote,
      );

/** The quotes that the customer received, by id. */
export const customerQuotesReducer = createReducer<Quotes>(ImmutableMap(), {
  [ENTITIES_NORMALIZED]: (quotes, tables: NormalizedEntities) =>
    mergeRecords(quotes, tables.customerQuotes, toCustomerQuote),
  // The other quotes are marked first and the hired one last, so it ends with `ME` even if its id
  // were among `otherQuotes`. The others keep their `_status`.
  [types.CUSTOMER_QUOTE_HIRED_OPTIMISTIC]: (quotes, { otherQuotes, quoteId }: types.QuoteHired) =>
    changeRecord(
      [...otherQuotes].reduce(
        (changed, id) => changeRecord(changed, id, (quote) => quote.set('won', wonStatuses.OTHER)),
        quotes,
      ),
      quoteId,
      (quote) => mergeFields(quote, { _status: statuses.HIRED, won: wonStatuses.ME }),
    ),
  [types.CUSTOMER_QUOTE_READ]: (quotes, { quoteId, seenAt }: { quoteId: string; seenAt: string }) =>
    changeRecord(quotes, quoteId, (quote) => quote.set('seenAt', seenAt)),
  [types.CUSTOMER_QUOTE_UPDATED]: (quotes, { id, updates }: { id: string; updates: unknown }) =>
    changeRecord(quotes, id, (quote) => updateFields(quote, updates)),
  [types.ENGAGED_BY_CALL_ME]: engage,
  [types.ENGAGED_BY_QUICK_REPLY]: engage,
  [MESSAGE_READ_OPTIMISTIC]: (quotes, { quoteId }: MessageRead) =>
    changeRecord(quotes, quoteId, (quote) => quote.set('unreadMessages', 0)),
  [MESSAGES_GOT]: (quotes, { quoteId, updates, userId }: ReceivedMessages) =>
    changeRecord(quotes, quoteId, (quote) => {
      // `Seq` is lazy, so messages are converted one by one until the first match. The reader is
      // the customer here, so a message from a different sender counts as the merchant's answer.
      const answer = Seq.Indexed(updates.messages)
        .map(toMerchantQuoteMessage)
        .find((message) => message.get('sender') !== userId && message.get('type') === messagesType.MESSAGE);
      return answer ? quote.set('merchantFirstAnswerAt', answer.get('createdAt')) : quote;
    }),
  [REVIEW_ADDED]: (quotes, { quoteId }: { quoteId: string }) =>
    changeRecord(quotes, quoteId, (quote) => quote.delete('reviewFlow').set('reviewed', true)),
});
