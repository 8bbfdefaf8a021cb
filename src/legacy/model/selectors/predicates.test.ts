/*
 * Checks the predicates for customers' requests, merchants' requests and quotes, mostly as tables
 * of records with expected answers. The clock stands still, and the dates in the records are
 * counted from it, so limits can be tested to the second.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { addSeconds, format, formats } from '../../utils/date';
import type { CustomerRequestModel } from '../entities/requests/CustomerRequestModel';
import {
  filterByActiveHiredFlow,
  hasCompletedHireFlow,
  isLost as isLostForCustomer,
} from './customerRequestPredicates';
import { canBeClaimed, getFilter, isUnread, isWaitingForConfirmation } from './merchantQuotePredicates';
import { findByNext, findByPrev, getLostRequestDialogId, isJustExpiring, isLost } from './merchantRequestPredicates';
import { getQuoteSize, isAlmostComplete, isComplete, isExpired } from './requestPredicates';

const now = Date.parse('2026-03-14T12:00:00+01:00');
// The predicates read the clock themselves; were it running, a request that expires in one second
// could be over before the check.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now));
afterEach(() => jest.restoreAllMocks());

const inSeconds = (seconds: number) => format(addSeconds(now, seconds), formats.ATOM);
/**
 * Open for another minute unless a case says otherwise: `fields` is spread last, so its
 * `expiresAt` wins.
 */
const record = (fields: object) => ImmutableMap({ expiresAt: inSeconds(60), ...fields });

// Seven quotes are capped at five, so such a request still counts as complete; at four it is
// almost complete, at five no longer.
it.each([
  [undefined, 0, false, false],
  [4, 4, true, false],
  [5, 5, false, true],
  [7, 5, false, true],
])('counts %p quotes as %p', (quoteCount, size, almost, complete) => {
  const request = record({ quoteCount });
  expect([getQuoteSize(request), isAlmostComplete(request), isComplete(request)]).toEqual([size, almost, complete]);
});

// The two roles differ: quotes keep an expired request alive for the customer but not for the
// merchant, while a rejected one is lost to the customer alone.
it.each([
  // merchant, customer
  ['an open one', {}, false, false],
  ['one that expires now', { expiresAt: inSeconds(0) }, true, true],
  ['an expired one with quotes', { expiresAt: inSeconds(-1), quoteCount: 1 }, true, false],
  ['a complete one', { quoteCount: 5 }, true, false],
  ['a hired one', { hired: true }, true, false],
  ['a deleted one', { _status: 'DELETED' }, true, true],
  ['a rejected one', { _status: 'REJECTED' }, false, true],
])('knows for whom %s is lost', (_, fields, forMerchant, forCustomer) => {
  const request = record(fields);
  expect([isLost(request), isLostForCustomer(request)]).toEqual([forMerchant, forCustomer]);
});

// Three hours are 3 * 60 * 60 = 10800 seconds. The limit itself is not below it, and a negative
// rest still is.
it('expires by the moment, and soon below three hours', () => {
  expect([inSeconds(0), inSeconds(1)].map((expiresAt) => isExpired(record({ expiresAt })))).toEqual([true, false]);
  expect([10800, 10799, -1].map(isJustExpiring)).toEqual([false, true, true]);
});

// The request is in the list too and must not find itself. An equal expiry counts as previous, so
// no neighbour is found in both directions, and the hired one is skipped although it expires
// later.
it('finds the open neighbours of a request', () => {
  const request = record({ uuid: 'a' });
  const others = List([
    request,
    record({ uuid: 'same moment' }),
    record({ expiresAt: inSeconds(61), uuid: 'later' }),
    record({ expiresAt: inSeconds(61), hired: true, uuid: 'lost' }),
  ]);
  const namesOf = (found: typeof others) => found.map((other) => other.get('uuid' as never)).toArray();
  expect(namesOf(others.filter(findByPrev(request)))).toEqual(['same moment']);
  expect(namesOf(others.filter(findByNext(request)))).toEqual(['later']);
});

// An unread count of 0 is as good as none. A claim waits until the quote is won by this merchant.
it.each([
  [{}, true, false, false],
  [{ unreadMessages: 0 }, true, false, false],
  [{ unreadMessages: 2 }, false, true, false],
  [{ claimedAt: 'then', won: 'NONE' }, true, false, true],
  [{ claimedAt: 'then', won: 'ME' }, true, false, false],
  [{ won: 'OTHER' }, false, false, false],
  [{ _status: 'HIRED' }, false, false, false],
])('says whether a quote with %j can be claimed, is unread or waits', (fields, claimable, unread, waiting) => {
  const quote = ImmutableMap(fields);
  expect([canBeClaimed(quote), isUnread(quote), isWaitingForConfirmation(quote)]).toEqual([claimable, unread, waiting]);
  expect(getFilter('UNREAD')(quote)).toBe(unread);
  // No predicate is kept under this name, so every quote passes.
  expect(getFilter('ARCHIVED')(quote)).toBe(true);
});

it.each([
  ['is due', { quoteCount: 1, triggerAt: inSeconds(-1) }, true, false],
  ['is not due yet', { quoteCount: 1, triggerAt: inSeconds(60) }, false, false],
  ['is over', { hired: true, quoteCount: 1, triggerAt: null }, false, true],
])('knows when the hire flow %s', (_, { triggerAt, ...fields }, active, completed) => {
  // `triggerAt` is taken out of the row because it belongs in the nested `hiredFlow`, not beside
  // the other fields.
  const request = record({ ...fields, hiredFlow: ImmutableMap({ triggerAt }) }) as unknown as CustomerRequestModel;
  expect([filterByActiveHiredFlow(request), hasCompletedHireFlow(request)]).toEqual([active, completed]);
});

it('names the dialog of a lost request without uuid by its prefix', () => {
  expect(getLostRequestDialogId(record({}))).toBe('LOST_REQUEST');
  expect(getLostRequestDialogId(record({ uuid: 'a' }))).toBe('LOST_REQUEST-a');
});
