/*
 * Keeps the merchant's opened quotes as a list with requests and messages nested inside, so an
 * update first has to look its quote up by id or uuid. Most of the work goes through `change`,
 * which passes the position found by `updateState` to a function that turns the held quote into
 * the next one. A fetched quote enters through `pushState`. Received messages also set the date by
 * which the list is sorted, so that handler can move quotes as well as change them.
 */
import { Map as ImmutableMap, List, type MapOf } from 'immutable';
import type { makeGetQuoteMapper } from '../../../api/resources/merchantQuotes';
import type { makeGetMakeAQuoteInfoMapper } from '../../../api/resources/merchantRequests';
import { findById, findByUuid } from '../../../constants/finders';
import { now } from '../../../utils/date';
import { createReducer } from '../../createReducer';
import { deepMerge } from '../../deepMerge';
import { mergeFields } from '../../mergeFields';
import { pushState, updateState } from '../listState';
import { toMerchantQuoteMessage } from '../messages/MerchantQuoteMessageModel';
import { toMessage } from '../messages/MessageModel';
import {
  MESSAGE_CREATED_OPTIMISTIC,
  MESSAGE_READ_OPTIMISTIC,
  MESSAGES_GOT,
  type MessageRead,
  type ReceivedMessages,
} from '../messages/messageActions';
import { keepEqual, updateFields } from '../records';
import { MERCHANT_REQUEST_MAKE_A_QUOTE_INFO_GOT } from '../requests/requestActions';
import { sortByDate } from '../sortByDate';
import { toImmutable } from '../toImmutable';
import * as types from './quoteActions';
import { statuses } from './quoteVocabulary';

/**
 * Takes the plain record type out of a `MapOf`, so that the types below follow what the API
 * mappers return instead of repeating their fields.
 */
type FieldsOf<Value> = Value extends MapOf<infer Record> ? Record : never;
type Received = FieldsOf<ReturnType<ReturnType<typeof makeGetQuoteMapper>>>;
type Costs = FieldsOf<ReturnType<ReturnType<typeof makeGetMakeAQuoteInfoMapper>>>;

/**
 * `request` is left out of the received fields and declared again, since a plain intersection
 * would demand both versions of the map at once.
 */
type Fields = Omit<Received, 'request'> & {
  /** Holds what a quote costs once that was asked for. */
  request: MapOf<FieldsOf<Received['request']> & Partial<Costs>>;
};

/** A merchant's own quote, with its request and its messages inside. */
export type MerchantQuote = MapOf<Fields>;

type Quotes = List<MerchantQuote>;
type Change = (quote: MerchantQuote) => MerchantQuote;
type OfQuote<Fields> = Fields & { quote: MerchantQuote };
type OfQuoteUuid<Fields = object> = Fields & { quoteUuid: string };

const change = (state: Quotes, find: (quote: MerchantQuote) => boolean, apply: Change): Quotes =>
  updateState({
    // `List.update` types the held value as possibly missing. The cast drops that, so `apply`
    // counts on an index that points at a held quote.
    callback: (index) => state.update(index, apply as (quote?: MerchantQuote) => MerchantQuote),
    find,
    state,
  });

const changeById = (state: Quotes, id: string, apply: Change) => change(state, findById(id), apply);
const changeByUuid = (state: Quotes, uuid: string, apply: Change) => change(state, findByUuid(uuid), apply);
/**
 * Reads just the uuid of the quote in the payload. The change is applied to the held quote, so
 * fields that moved on since the payload was built aren't overwritten with old values.
 */
const changeQuote = (state: Quotes, quote: MerchantQuote, apply: Change) =>
  changeByUuid(state, quote.get('uuid'), apply);

/** Brings a conversation up to date, and the quote with the latest message to the top. */
const receiveMessages = (quotes: Quotes, { quoteId, updates, userId }: ReceivedMessages): Quotes => {
  const messages = List(updates.messages).map(toMerchantQuoteMessage);
  // Taken in the order received and before the filter below, so `lastMessageAt` can come from a
  // message that isn't about a QUOTE. The messages have to arrive oldest first for this to be the
  // latest one.
  const last = messages.last();
  // Without messages there is no date to set, and the same list goes back.
  if (!last) return quotes;
  const updated = changeById(quotes, quoteId, (quote) => {
    // The filtered messages replace the held ones as a whole, unless both say the same: then the
    // held list stays.
    const received = mergeFields(quote, {
      lastMessageAt: last.get('createdAt'),
      messages: keepEqual(
        quote.get('messages'),
        // Attachments have a few fields more than those that came with the quote.
        messages.filter(
          (message) => message.getIn(['context', 'objectType']) === 'QUOTE',
        ) as unknown as Fields['messages'],
      ),
    });
    // The reader is the merchant here, so the sender must equal `userId`, the reverse of the check
    // in the customer's reducer. The first match counts, and a date that is already held is kept.
    const answer = messages.find((message) => message.get('sender') === userId);
    return answer && !quote.get('merchantFirstAnswerAt')
      ? received.set('merchantFirstAnswerAt', answer.get('createdAt'))
      : received;
  });
  // Sorting has to follow the change because it reads the new `lastMessageAt`. With quotes last
  // written to at 10:00 and 9:00, a message at 11:00 for the second brings it to the top. If
  // sorting alters nothing, `updated` itself is returned.
  return keepEqual(updated, sortByDate('lastMessageAt', 'MILK')(updated));
};

/** The quotes that the merchant opened. */
export const merchantQuotesReducer = createReducer<Quotes>(List(), {
  [types.MERCHANT_QUOTE_GOT]: (state, entity: MerchantQuote) =>
    pushState({
      // A quote opened again is merged into the held one. The fallback to `entity` covers an empty
      // slot, where the entity is merged with itself.
      callback: (index) => state.update(index, (held) => deepMerge(held ?? entity, entity)),
      entity,
      find: findByUuid(entity.get('uuid')),
      state,
    }),
  [types.MERCHANT_QUOTE_ALREADY_REVIEWED]: (quotes, { quoteUuid }: OfQuoteUuid) =>
    changeByUuid(quotes, quoteUuid, (quote) => mergeFields(quote, { reviewed: true, reviewRequestStatus: 'SENT' })),
  // Asking for a review leaves `reviewed` alone, unlike the handler above, where the review exists
  // already.
  [types.MERCHANT_QUOTE_REVIEW_REQUESTED]: (quotes, { quoteUuid }: OfQuoteUuid) =>
    changeByUuid(quotes, quoteUuid, (quote) => quote.set('reviewRequestStatus', 'SENT')),
  [types.MERCHANT_QUOTE_REFUND_ASKED]: (
    quotes,
    { quoteUuid, refundRequestedAt, refundStatus }: OfQuoteUuid<Pick<Fields, 'refundRequestedAt' | 'refundStatus'>>,
  ) => changeByUuid(quotes, quoteUuid, (quote) => mergeFields(quote, { refundRequestedAt, refundStatus })),
  [types.MERCHANT_QUOTE_ARCHIVIATION_TOGGLED_OPTIMISTIC]: (
    quotes,
    { archived, quote }: OfQuote<{ archived: boolean }>,
  ) => changeQuote(quotes, quote, (held) => held.set('archived', archived)),
  // Claiming a quote also archives it, in the same step that sets the date.
  [types.MERCHANT_QUOTE_CLAIMED_OPTIMISTIC]: (quotes, { claimedAt, quote }: OfQuote<{ claimedAt: string }>) =>
    changeQuote(quotes, quote, (held) => mergeFields(held, { archived: true, claimedAt })),
  [types.MERCHANT_QUOTE_INTEREST_UPDATED]: (
    quotes,
    { interestStatus, quoteUuid }: OfQuoteUuid<{ interestStatus: string }>,
  ) => changeByUuid(quotes, quoteUuid, (quote) => quote.set('merchantQuoteInterestStatus', interestStatus)),
  // The updates are merged at depth, so they can touch single fields inside `request` without
  // replacing that whole map.
  [types.MERCHANT_QUOTE_GET_ENGAGE_BY_VIEW_CONSUMER_PHONE_NUMBER_GOT]: (
    quotes,
    { quote, updates }: OfQuote<{ updates: unknown }>,
  ) => changeQuote(quotes, quote, (held) => deepMerge(held, toImmutable(updates))),
  [types.MERCHANT_QUOTE_POST_ENGAGE_BY_VIEW_CONSUMER_PHONE_NUMBER_GOT]: (
    quotes,
    { quote, updates }: OfQuote<{ updates: ImmutableMap<string, string> }>,
  ) => {
    const formattedPhoneNumber = updates.get('formattedPhoneNumber');
    // The one number is stored twice, as text and inside `phone`. `updateFields` merges at the top
    // level, so a held `phone` map is replaced whole.
    const shared = { formattedPhoneNumber, phone: ImmutableMap({ number: formattedPhoneNumber }) };
    return changeQuote(quotes, quote, (held) =>
      held.update('request', (request) => updateFields(request, shared)).set('_status', statuses.ENGAGED),
    );
  },
  // The time is read while the action is handled; the payload brings just the id.
  [types.MERCHANT_QUOTE_VIEWED]: (quotes, { quoteId }: { quoteId: string }) =>
    changeById(quotes, quoteId, (quote) => quote.set('merchantSeenAt', now())),
  // Fills in the cost fields that `Fields` marks as optional. The merchant's requests handle the
  // same action, but find their record by the request's uuid.
  [MERCHANT_REQUEST_MAKE_A_QUOTE_INFO_GOT]: (quotes, { quoteUuid, updates }: OfQuoteUuid<{ updates: unknown }>) =>
    changeByUuid(quotes, quoteUuid, (quote) => quote.update('request', (request) => updateFields(request, updates))),
  // Who writes in an archived quote takes it out of the archive.
  [MESSAGE_CREATED_OPTIMISTIC]: (quotes, message: unknown) =>
    changeById(quotes, toMessage(message).get('context').get('objectId'), (quote) => quote.set('archived', false)),
  [MESSAGE_READ_OPTIMISTIC]: (quotes, { quoteId }: MessageRead) =>
    changeById(quotes, quoteId, (quote) => quote.set('unreadMessages', 0)),
  [MESSAGES_GOT]: receiveMessages,
});
