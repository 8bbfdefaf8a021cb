/*
 * Holds one flag, false at the start, which `INBOX_COUNTER_SHOWN` replaces with its payload.
 */
import { createReducer } from '../createReducer';

export const INBOX_COUNTER_SHOWN = 'merchant:INBOX_COUNTER_SHOWN';

export const merchantInboxCounterVisibleReducer = createReducer<boolean>(false, {
  [INBOX_COUNTER_SHOWN]: (_, visible: boolean) => visible,
});
