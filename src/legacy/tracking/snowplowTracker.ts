import { send } from '@/services/rest-api/request';
import { createTracker, encodeEvent, getCollectorUrl, toCollectorBody } from '@/services/tracking/tracker';
import { getSessionId } from './session';

/** The tracker of the older application. An event that can't be sent is dropped. */
export const snowplowTracker = createTracker(async (payload) => {
  const event = encodeEvent(payload);
  const body = toCollectorBody({ ...event, sid: await getSessionId() });
  const options = {
    body,
    cache: 'no-store',
    credentials: 'same-origin',
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  } as const;
  await send({ options, url: getCollectorUrl() })();
});
