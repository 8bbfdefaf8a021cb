/*
 * Looks up the customer's phones, which are keyed by number, either by that key or by the date of
 * their last update.
 */
import type { CustomerPhoneModel } from '../entities/phones/CustomerPhoneModel';
import { sortByDate } from '../entities/sortByDate';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { type Strategy, strategyTypes } from './strategyTypes';

/** By number. */
export const customerPhonesSelector = () => (state: RootState) => entitiesSelector(state).getIn(['phones', 'customer']);

export const customerPhoneSelector =
  () =>
  (state: RootState, strategy: Strategy, number?: string): CustomerPhoneModel | undefined => {
    const phones = customerPhonesSelector()(state);
    if (strategy === strategyTypes.BY_NUMBER) return number === undefined ? undefined : phones.get(number);
    if (strategy !== strategyTypes.BY_LAST_UPDATED_VERIFIED) return undefined;
    // Unverified phones are left out before the sort, so a newer but unverified one can't win.
    // Without any verified phone the result is undefined.
    return sortByDate('lastUpdatedAt', 'MILK')(phones.toList().filter((phone) => phone.get('verified'))).first();
  };
