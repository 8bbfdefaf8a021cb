/*
 * Joins a tracker, a session keeper, a route holder and the stored user id into one object.
 * `trackSelfDescribingEvent` gathers the contexts and hands the event to the tracker, whose
 * callback runs `emit`; that adds the session and the user and posts the body to the collector.
 * Nobody awaits the post, so the caller's promise settles without it. Each call builds its own
 * tracker and route, so code that should share them must share the instance.
 */
import { format } from 'date-fns/format';
import { isLeft, pipe } from '@/services/codecs/either';
import { app } from '@/services/configuration/configuration';
import type { ExperimentAssignment } from '@/services/experiments/ExperimentAssignment';
import { noop } from '@/services/primitives/noop';
import { post, withBody } from '@/services/rest-api/request';
import { createStorageGetter } from '@/services/storage/createStorageGetter';
import { keys } from '@/services/storage/keys';
import type { LocationParts } from './cleanLocation';
import {
  makeClientContext,
  makeExperimentContexts,
  makeFingerprintContext,
  makeI18nContext,
  makeRouteContext,
} from './contexts';
import { createRouteHolder } from './createRouteHolder';
import { createSessionKeeper } from './createSessionKeeper';
import { getSchemaURI, type SchemaReference } from './getSchemaURI';
import { reportTrackingFailure } from './reportTrackingFailure';
import {
  configureTracker,
  createTracker,
  encodeEvent,
  getCollectorUrl,
  type Payload,
  toCollectorBody,
  track,
} from './tracker';

export type TrackedEvent = { data?: Record<string, unknown>; schema: SchemaReference };
export type TrackingOptions = { contexts?: { data: Record<string, unknown>; schema: SchemaReference }[] };

/** Who sends the event. */
export type TrackingIdentity = { appVersion: string; country: string; experiments?: ExperimentAssignment };

type Settings = {
  /** Configure the tracker when the provider's settings change, not each time that it is drawn. */
  configuresOnChange?: boolean;
  /** Take the experiments from the nearest `ExperimentsProvider`, not from the tracking provider. */
  readsExperiments?: boolean;
  /** Report what can't be sent. Without it failures are dropped, or reach the caller. */
  reportsFailures?: boolean;
};

type RouteUpdate = LocationParts & { currentRouteName: string; routeName?: string };

/**
 * Local time with its offset, such as 2026-03-01T11:00:00.000+01:00. The session keeper parses it
 * again to tell whether a session has expired, so it must stay readable for `Date.parse`.
 */
const now = () => format(new Date(), "yyyy-MM-dd'T'HH:mm:ss.SSSxxx");

const getText = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));

/** A tracker with the session, the route and the settings that the packages using it share. */
export const createTrackingInstance = ({
  configuresOnChange = false,
  readsExperiments = false,
  reportsFailures = false,
}: Settings = {}) => {
  const getStorage = createStorageGetter({
    onError: reportsFailures
      ? (error) =>
          reportTrackingFailure({
            complaint: 'Unable to instantiate persisted storage',
            error,
            reason: error.message,
            scope: 'storage',
          })
      : noop,
  });
  const { getSession } = createSessionKeeper({ getStorage, now });

  // A `routeName` in the update wins over `currentRouteName`; an empty one counts as missing.
  const currentRoute = createRouteHolder(({ currentRouteName, routeName, ...location }: RouteUpdate) => ({
    ...location,
    routeName: routeName || currentRouteName,
  }));

  /** Read anew each time: the user may have logged in or out since the last event. */
  const getUserId = async (): Promise<unknown> => {
    const storage = await getStorage();
    return storage.getItem(keys.USER_ID).catch(noop);
  };

  const emit = async (payload: Payload): Promise<void> => {
    // The payload's own `uid` is dropped: the one sent is read from storage below, and `data` in a
    // failure report carries none.
    const { uid: _, ...data } = encodeEvent(payload);
    const session = await getSession();
    // An empty or null id becomes undefined, as does one that couldn't be read.
    const userId = (await getUserId()) || undefined;
    const body = toCollectorBody({ ...data, sid: session.uuid, uid: userId });
    // The last call starts the request. A failure comes back as a left value, so it is looked at
    // here and not caught.
    const sent = await pipe(post, withBody(body))(getCollectorUrl())();
    if (isLeft(sent) && reportsFailures) {
      reportTrackingFailure({
        complaint: 'Failed to emit the Snowplow event',
        error: sent.left,
        extra: { data, session, userId },
        reason: getText(sent.left.error),
        scope: 'snowplow',
      });
    }
  };

  const tracker = createTracker(emit);

  const trackSelfDescribingEvent = async (
    { appVersion, country, experiments = {} }: TrackingIdentity,
    { data = {}, schema }: TrackedEvent,
    { contexts = [] }: TrackingOptions = {},
  ): Promise<void> => {
    // Covers the making of the contexts and the handing over to the tracker. A failed post doesn't
    // end up here, since `emit` runs unawaited and reports its own.
    try {
      const fingerprint = await makeFingerprintContext();
      // Comes after the wait for the fingerprint, so the route and the event's time are those of
      // this moment, not of the call.
      track(tracker, { data, schema: getSchemaURI(schema) }, [
        makeClientContext({ platform: app.ios ? 'ios' : 'android', version: appVersion }),
        ...makeExperimentContexts(experiments),
        fingerprint,
        makeI18nContext(country),
        makeRouteContext(currentRoute.info),
        ...contexts.map((context) => ({ data: context.data, schema: getSchemaURI(context.schema) })),
      ]);
    } catch (error) {
      // Without reporting, the caller gets the error and has to handle the rejection.
      if (!reportsFailures) throw error;
      reportTrackingFailure({
        complaint: 'Failed to emit Snowplow event',
        error,
        extra: { contexts, data, experiments, schema },
        reason: getText(error),
        scope: 'snowplow',
      });
    }
  };

  return {
    // Sets fields on the tracker itself, so they go with the events tracked afterwards.
    configure: (appId: string) => configureTracker(tracker, appId),
    configuresOnChange,
    currentRoute,
    getSession,
    readsExperiments,
    trackSelfDescribingEvent,
  };
};

export type TrackingInstance = ReturnType<typeof createTrackingInstance>;
