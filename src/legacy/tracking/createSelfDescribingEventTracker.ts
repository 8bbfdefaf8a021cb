/*
 * Turns an event definition into a thunk that gathers the shared contexts, maps its params and the
 * state to data, and passes both to the older application's tracker. Either step may be
 * asynchronous, and a rejection in one means that nothing is tracked.
 */
import { getSchemaURI, type SchemaReference, type SelfDescribingContext } from '@/services/tracking/getSchemaURI';
import { track } from '@/services/tracking/tracker';
import { countrySelector } from '../api/configSelectors';
import { createThunk } from '../model/createThunk';
import type { RootState } from '../model/RootState';
import { getSnowplowContexts } from './contexts';
import { snowplowTracker } from './snowplowTracker';

const selectCountry = countrySelector();

type Data = Record<string, unknown>;

type TrackedEvent = { contexts: SelfDescribingContext[]; data: Data; schema: SchemaReference };

export const trackSelfDescribingEvent = ({ contexts, data, schema }: TrackedEvent): void =>
  track(snowplowTracker, { data, schema: getSchemaURI(schema) }, contexts);

type EventDefinition<Params> = {
  mapData: (source: { params: Params; state: RootState }) => Data | Promise<Data>;
  schema: SchemaReference;
};

/** Makes an event that older screens send by dispatching it. */
export const createSelfDescribingEventTracker = <Params = void>({ mapData, schema }: EventDefinition<Params>) =>
  createThunk((params: Params) => async ({ getState }) => {
    // Read before the first await, so the country and mapData both see the state as it was at
    // dispatch, even if it changes meanwhile.
    const state = getState();
    const contexts = await getSnowplowContexts({ country: selectCountry(state) ?? '' });
    const data = await mapData({ params, state });
    trackSelfDescribingEvent({ contexts, data, schema });
  })();
