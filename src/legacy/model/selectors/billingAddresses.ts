/*
 * Reads the customer's billing addresses from the entities, in one order for all callers, and
 * picks one by id or the valid ones by strategy.
 */
import { createSelector } from 'reselect';
import { findById } from '../../constants/finders';
import type { BillingAddresses } from '../entities/billingAddresses/billingAddressesReducer';
import { sortByDate } from '../entities/sortByDate';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { strategyOperand } from './operands';
import { type Strategy, strategyTypes } from './strategyTypes';

type BillingAddress = NonNullable<ReturnType<BillingAddresses['first']>>;

const isValid = (address: BillingAddress): boolean => Boolean(address.get('valid'));

/** The one that was paid with last comes first; those that never were come last. */
export const sortBillingAddresses = (addresses: BillingAddresses): BillingAddresses => {
  const isUsed = (address: BillingAddress) => Boolean(address.get('lastTransactionDate'));
  // Addresses without a date are set apart before the sort and appended in the order they had, so
  // the sort sees only dated ones.
  return sortByDate('lastTransactionDate', 'MILK')(addresses.filter(isUsed)).concat(addresses.filterNot(isUsed));
};

/**
 * Goes by the order of the list it is given: with a sorted one it finds the valid address that was
 * paid with last.
 */
export const getFirstValidBillingAddress = (addresses: BillingAddresses): BillingAddress | undefined =>
  addresses.find(isValid);

/**
 * Shared by both selectors below, so the addresses are sorted again only when they change.
 */
const sortedAddressesSelector = createSelector(
  [(state: RootState) => entitiesSelector(state).get('billingAddresses')],
  sortBillingAddresses,
);

/**
 * Any strategy but `BY_ID` gives undefined, even with an id that exists.
 */
export const billingAddressSelector =
  () =>
  (state: RootState, strategy: Strategy, id: string): BillingAddress | undefined =>
    strategy === strategyTypes.BY_ID ? sortedAddressesSelector(state).find(findById(id)) : undefined;

export const billingAddressesSelector = () =>
  createSelector([sortedAddressesSelector, strategyOperand], (addresses, strategy) =>
    strategy === strategyTypes.BY_VALID ? addresses.filter(isValid) : addresses,
  );
