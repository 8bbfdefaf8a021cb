import { buildSelfDescribingEvent, type Payload, type TrackerCore, trackerCore } from '@snowplow/tracker-core';
import { build } from '@/device/build';
import { locale } from '@/device/locale';
import { windowSize } from '@/device/window-size';
import type { Size } from '@/device/window-size/types';
import { environment } from '@/services/configuration/configuration';
import { toOrigin } from '@/services/configuration/toOrigin';
import { btoa } from '@/services/primitives/text';
import type { SelfDescribingContext } from './getSchemaURI';

export type Tracker = TrackerCore;
export type { Payload };

/** `emit` gets each event as it is tracked; nobody waits for it. */
export const createTracker = (emit: (payload: Payload) => Promise<void>): Tracker =>
  trackerCore({ base64: false, callback: (event) => void emit(event.build()) });

const inPixels = ({ height, width }: Size) => [String(Math.round(width)), String(Math.round(height))] as const;

/** What every event says of the app and the device. */
export const configureTracker = (tracker: Tracker, appId: string): void => {
  tracker.setAppId(appId);
  tracker.setColorDepth('24');
  tracker.setPlatform('app');
  tracker.setScreenResolution(...inPixels(windowSize.screen()));
  tracker.setTrackerNamespace('qv_frontend');
  tracker.setTrackerVersion('1.0.0');
  tracker.setViewport(...inPixels(windowSize.window()));
};

export const track = (tracker: Tracker, event: SelfDescribingContext, contexts: SelfDescribingContext[]): void => {
  // Asked no earlier: the first answer takes long, and the first screen would wait for it.
  tracker.setTimezone(locale.timeZone());
  tracker.track(buildSelfDescribingEvent({ event }), contexts, Date.now());
};

/** The collector takes the event itself in standard base64, which the tracker core doesn't write. */
export const encodeEvent = ({ ue_pr: event, ...fields }: Payload): Payload => ({
  ...fields,
  ue_px: btoa(String(event)),
});

export const toCollectorBody = (payload: Payload) => ({
  data: [payload],
  schema: 'iglu:com.snowplowanalytics.snowplow/payload_data/jsonschema/1-0-4',
});

export const getCollectorUrl = (): string => {
  const defaultHost = environment.production ? 'collector.tarvelino.it' : 'collector.staging.tarvelino.it';
  return `${toOrigin(build.settings.SNOWPLOW_HOST || defaultHost)}/com.snowplowanalytics.snowplow/tp2`;
};
