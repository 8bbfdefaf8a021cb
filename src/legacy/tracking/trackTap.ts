/*
 * Defines the event for a tap, whose data holds just the fields that have a value.
 */
import { pruneFalsyKeys } from '../utils/record';
import { createSelfDescribingEventTracker } from './createSelfDescribingEventTracker';

type Tap = Partial<Record<'itemId' | 'itemType' | 'objectType' | 'objectUUID', unknown>>;

/** Someone tapped something that has a tracking id. */
export const trackTap = createSelfDescribingEventTracker({
  // Picking the four fields by name keeps anything else in the params out.
  mapData: ({ params: { itemId, itemType, objectType, objectUUID } }: { params: Tap }) =>
    pruneFalsyKeys({ itemId, itemType, objectType, objectUUID }),
  schema: { name: 'tap', version: '1-0-1' },
});
