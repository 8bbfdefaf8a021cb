import { createThunk } from '../model/createThunk';
import { EVENT_TRACKED, type MarketingEvent } from './eventsReducer';
import { eventsSelectorByPayload } from './eventsSelectorByPayload';
import { trackOnGTM } from './trackOnGTM';

type Options = Omit<MarketingEvent, 'unique'> & {
  /** Told once a run for an equal payload; the default. */
  unique?: boolean;
};

const wasTracked = eventsSelectorByPayload();

/** Tells the tag manager of a marketing event. */
export const trackEvent = createThunk(({ id, payload, unique = true }: Options) => async ({ dispatch, getState }) => {
  if (unique && wasTracked(getState(), { id, payload })) return;
  await dispatch({ type: EVENT_TRACKED, payload: { event: { id, payload, unique } } });
  await trackOnGTM(payload);
})({ name: EVENT_TRACKED });
