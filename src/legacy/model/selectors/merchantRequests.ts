/*
 * Reads the merchant's requests from the store, either as a memoized list sorted by expiry or as
 * one record found by a scan of the stored collection.
 */
import { createSelector } from 'reselect';
import { findById, findByUuid } from '../../constants/finders';
import { sortByDate } from '../entities/sortByDate';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';

/** Those of both roles. */
export const requestsSelector = (state: RootState) => entitiesSelector(state).get('requests');

const storedRequestsSelector = (state: RootState) => requestsSelector(state).get('merchant');

/** What expires soonest comes first. */
export const merchantRequestsSelector = () => createSelector([storedRequestsSelector], sortByDate('expiresAt'));

/**
 * Scans in stored order, as sorting would not help here; gives undefined when no request matches.
 */
export const merchantRequestSelectorById = () => (state: RootState, id: string) =>
  storedRequestsSelector(state).find(findById(id));

export const merchantRequestSelectorByUuid = () => (state: RootState, uuid: string) =>
  storedRequestsSelector(state).find(findByUuid(uuid));
