import { createTracker, encodeEvent, getCollectorUrl, toCollectorBody } from '@/services/tracking/tracker';
import { fetch } from '../api/fetch';
import { getSessionId } from './session';

/** The tracker of the older application. An event that can't be sent is dropped. */
export const snowplowTracker = createTracker(async (payload) => {
  const event = encodeEvent(payload);
  const body = toCollectorBody({ ...event, sid: await getSessionId() });
  const headers = { 'Content-Type': 'application/json' };
  await fetch({ body, endpoint: getCollectorUrl(), headers, method: 'POST' });
});
