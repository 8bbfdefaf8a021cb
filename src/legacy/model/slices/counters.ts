/*
 * Holds unread and pending counts, all starting at zero. COUNTERS_GOT brings in a full set, while
 * COUNTERS_UPDATED carries some of the counters and treats each by its own rule: a total replaces
 * the held number, a delta is added to it. The choice between the two is made in the reducer and
 * not in the payload.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';
import { keepEqual } from '../entities/records';

export const COUNTERS_GOT = 'COUNTERS_GOT';
export const COUNTERS_UPDATED = 'COUNTERS_UPDATED';

type CounterValues = {
  customerRequestsUnverifiedPhone: number;
  merchantManualQuotesUnreadMessages: number;
  merchantRequestsUnread: number;
  merchantUnseenMessagesFromLastVisit: number;
};

export type Counters = MapOf<CounterValues>;

type Update = { current: number; update: number };

/**
 * Held 3 and update 2 give 2.
 */
export const updateTotal = ({ update }: Update): number => update;
/**
 * Held 3 and update 2 give 5, so applying the same update twice counts it twice.
 */
export const updateDelta = ({ current, update }: Update): number => current + update;

/** A counter that the update doesn't carry keeps its value. */
export const getUpdateCounter =
  ({ updaterFunc, updateValue }: { updaterFunc: (values: Update) => number; updateValue: number | undefined }) =>
  (current: number): number =>
    updateValue === undefined ? current : updaterFunc({ current, update: updateValue });

const initialCounters: Counters = ImmutableMap({
  customerRequestsUnverifiedPhone: 0,
  merchantManualQuotesUnreadMessages: 0,
  merchantRequestsUnread: 0,
  merchantUnseenMessagesFromLastVisit: 0,
});

export const countersReducer = createReducer(initialCounters, {
  [COUNTERS_GOT]: keepEqual<Counters>,
  [COUNTERS_UPDATED]: (counters, updates: MapOf<Partial<CounterValues>>) => {
    // Returns a function from the held number to the new one, as Map.update expects. An update of
    // 0 is still applied, since only undefined counts as absent: a total then drops to 0.
    const update = (name: keyof CounterValues, updaterFunc: typeof updateTotal) =>
      getUpdateCounter({ updaterFunc, updateValue: updates.get(name) });
    return counters
      .update('customerRequestsUnverifiedPhone', update('customerRequestsUnverifiedPhone', updateTotal))
      .update('merchantManualQuotesUnreadMessages', update('merchantManualQuotesUnreadMessages', updateTotal))
      .update('merchantRequestsUnread', update('merchantRequestsUnread', updateDelta));
  },
});
