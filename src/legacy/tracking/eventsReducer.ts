import { fromJS, type Map as ImmutableMap, List, type MapOf } from 'immutable';
import { createReducer } from '../model/createReducer';
import { DIALOG_STATE_SET } from '../model/slices/dialog';
import { dialogIds } from '../model/slices/dialogVocabulary';
import { requestMakerEventTypes } from './eventTables';

export const EVENT_TRACKED = 'EVENT_TRACKED';

/** Something to tell the tag manager: it gets the payload. */
export type MarketingEvent = { id: string; payload: Readonly<Record<string, unknown>>; unique: boolean };

type EventRecord = MapOf<{ id: string; payload: ImmutableMap<string, unknown>; unique: boolean }>;

/** What was told since the app started, in that order. */
export type EventsState = List<EventRecord>;

const toRecord = (event: MarketingEvent) => fromJS(event) as unknown as EventRecord;

const isStepVisited = (event: EventRecord) => event.get('id') === requestMakerEventTypes.FORM_STEP_VISITED;

export const eventsReducer = createReducer(List() as EventsState, {
  [EVENT_TRACKED]: (events, { event }: { event: MarketingEvent }) => events.push(toRecord(event)),
  // The next time that the request maker opens, its steps count anew.
  [DIALOG_STATE_SET]: (events, { id, open }: { id: string; open?: boolean }) =>
    !open && id === dialogIds.REQUEST_MAKER && events.some(isStepVisited) ? events.filterNot(isStepVisited) : events,
});
