import { fromJS, is } from 'immutable';
import type { RootState } from '../model/RootState';
import type { MarketingEvent } from './eventsReducer';

/** Whether the same event was told before, with an equal payload. */
export const eventsSelectorByPayload =
  () =>
  (state: RootState, { id, payload }: Omit<MarketingEvent, 'unique'>): boolean => {
    const immutablePayload = fromJS(payload);
    return state.get('events').some((event) => event.get('id') === id && is(event.get('payload'), immutablePayload));
  };
