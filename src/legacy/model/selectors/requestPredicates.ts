/*
 * Answers yes-or-no questions about a request of either role, from its quote count, expiry, status
 * and date of viewing. The count goes through one capped getter on which the quote predicates
 * build, and expiry is measured against the clock at the time of the call, so the same record can
 * give another answer later.
 */
import { type DateInput, differenceInSeconds, isBeforeOrEqual, moment } from '../../utils/date';
import {
  COMPLETE_LIMIT,
  filters,
  type RequestStatus,
  RUSH_LIMIT,
  statuses,
} from '../entities/requests/requestVocabulary';

/** What customers' and merchants' requests have in common. */
export type RequestLike = { get(name: string): unknown };

/** How many quotes came; more than a request takes count as that many. */
export const getQuoteSize = (request: RequestLike): number =>
  Math.min(Number(request.get('quoteCount') ?? 0), COMPLETE_LIMIT);

export const hasQuotes = (request: RequestLike): boolean => getQuoteSize(request) > 0;
export const isAlmostComplete = (request: RequestLike): boolean => getQuoteSize(request) === RUSH_LIMIT;
/**
 * Equality is enough because the size is capped: with a limit of 5, a count of 7 gives 5.
 */
export const isComplete = (request: RequestLike): boolean => getQuoteSize(request) === COMPLETE_LIMIT;

/**
 * The moment of expiry itself already counts as expired.
 */
export const isExpired = (request: RequestLike): boolean =>
  isBeforeOrEqual(request.get('expiresAt') as DateInput, moment());

/** In seconds; not above zero once the request has expired. */
export const getExpiresIn = (request: RequestLike): number =>
  differenceInSeconds(request.get('expiresAt') as DateInput, moment());

export const isHired = (request: RequestLike): boolean => Boolean(request.get('hired'));

/**
 * Compares strictly, so a request without a status matches none of the predicates below.
 */
const hasStatus =
  (status: RequestStatus) =>
  (request: RequestLike): boolean =>
    request.get('_status') === status;

export const isApproved = hasStatus(statuses.APPROVED);
export const isClosed = hasStatus(statuses.CLOSED);
export const isDeleted = hasStatus(statuses.DELETED);
export const isNew = hasStatus(statuses.NEW);
export const isOnHold = hasStatus(statuses.ON_HOLD);
export const isRejected = hasStatus(statuses.REJECTED);
export const isValidated = hasStatus(statuses.VALIDATED);

export const findByViewed = (request: RequestLike): boolean => Boolean(request.get('seenAt'));
export const findByUnread = (request: RequestLike): boolean => !findByViewed(request);

/**
 * Any other name, known or not, lets every request through instead of failing.
 */
export const getFilter = (filter: string): ((request: RequestLike) => boolean) => {
  if (filter === filters.UNREAD) return findByUnread;
  return filter === filters.VIEWED ? findByViewed : () => true;
};

/** Of requests and quotes. */
export const getTaxonomyTagUuid = (item: { getIn(path: readonly string[]): unknown }): string | undefined =>
  item.getIn(['taxonomy', 'tag', 'uuid']) as string | undefined;
