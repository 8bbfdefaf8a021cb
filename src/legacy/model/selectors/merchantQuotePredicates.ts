import { filters, type QuoteStatus, statuses, wonStatuses } from '../entities/quotes/quoteVocabulary';
import { isDeleted, type RequestLike } from './requestPredicates';

/** A quote; most of these hold for the customers' as well. */
export type QuoteLike = { get(name: string): unknown };

export const hasRequestPhoneNumber = (quote: { getIn(path: readonly string[]): unknown }): boolean =>
  Boolean(quote.getIn(['request', 'phone', 'number']));

const isSet =
  (name: string) =>
  (quote: QuoteLike): boolean =>
    Boolean(quote.get(name));

export const isArchived = isSet('archived');
/** The merchant says that the job is agreed. */
export const isClaimed = isSet('claimedAt');
export const isRefunded = isSet('refundedAt');
export const isReviewed = isSet('reviewed');
export const isUnread = isSet('unreadMessages');
export const isViewed = isSet('seenAt');

const hasStatus =
  (status: QuoteStatus) =>
  (quote: QuoteLike): boolean =>
    quote.get('_status') === status;

export const isEngaged = hasStatus(statuses.ENGAGED);
export const isHired = hasStatus(statuses.HIRED);
export const isNew = hasStatus(statuses.NEW);

/** The customer has chosen another merchant. */
export const isClosed = (quote: QuoteLike): boolean => quote.get('won') === wonStatuses.OTHER;
export const isWonByMe = (quote: QuoteLike): boolean => quote.get('won') === wonStatuses.ME;

export const isWaitingForConfirmation = (quote: QuoteLike): boolean => isClaimed(quote) && !isWonByMe(quote);
export const canBeClaimed = (quote: QuoteLike): boolean => !isClosed(quote) && !isHired(quote) && !isUnread(quote);

export const canInteract = ({ request }: { request: RequestLike }): boolean => !isDeleted(request);

const predicates: Readonly<Record<string, (quote: QuoteLike) => boolean>> = {
  [filters.CLOSED]: isClosed,
  [filters.HIRED]: isHired,
  [filters.REFUNDED]: isRefunded,
  [filters.UNREAD]: isUnread,
  [filters.WAITING_FOR_CONFIRMATION]: isWaitingForConfirmation,
};

/** Lists of archived and of ongoing quotes come filtered from the server, so those names let everything through. */
export const getFilter = (filter: string): ((quote: QuoteLike) => boolean) => predicates[filter] ?? (() => true);
