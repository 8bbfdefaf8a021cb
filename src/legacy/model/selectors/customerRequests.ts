/*
 * Reads the customer's requests from the store, as one record by id or as a list split into lost
 * and ongoing. Sorting is memoized once for the module, whereas each call of the list's factory
 * makes a selector with a cache of its own, so keep and reuse what it returns.
 */
import { createSelector } from 'reselect';
import { moment } from '../../utils/date';
import type { CustomerRequestModel } from '../entities/requests/CustomerRequestModel';
import { sortByDate } from '../entities/sortByDate';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { isLost } from './customerRequestPredicates';
import { strategyOperand } from './operands';
import { type Strategy, strategyTypes } from './strategyTypes';

const requestsSelector = (state: RootState) => entitiesSelector(state).getIn(['requests', 'customer']);

/** Newest first, for all selectors of this kind. */
const sortedRequestsSelector = createSelector([requestsSelector], sortByDate('createdAt', 'MILK'));

/**
 * Keys are strings: the number 1 does not find the request stored under '1'.
 */
export const customerRequestSelector =
  () =>
  (state: RootState, strategy: Strategy, id: string): CustomerRequestModel | undefined =>
    strategy === strategyTypes.BY_ID ? requestsSelector(state).get(id) : undefined;

/** Requests run out while nothing else changes, so a list is good for a minute. */
const minuteSelector = () => Math.floor(moment() / 60_000);

/** Newest first. */
export const customerRequestsSelector = () =>
  createSelector([sortedRequestsSelector, strategyOperand, minuteSelector], (requests, strategy) => {
    // The minute is left out of the parameters; as an input it merely makes this run again, since
    // `isLost` depends on the clock.
    if (strategy === strategyTypes.BY_LOST) return requests.filter(isLost);
    return strategy === strategyTypes.BY_ONGOING ? requests.filterNot(isLost) : requests;
  });
