/*
 * Gives components a tracking function already bound to the identity and the instance from the
 * nearest provider, so that they pass just the event and its options.
 */
import { useCallback } from 'react';
import { useExperiments } from '@/services/experiments/ExperimentsProvider';
import type { TrackedEvent, TrackingOptions } from './createTrackingInstance';
import { useSnowplowContext } from './trackingContext';

/** `trackSelfDescribingEvent` is a new function whenever what it says of the app changes, and only then. */
export const useSnowplow = () => {
  const { appId, appVersion, country, experiments: given, instance } = useSnowplowContext('useSnowplow');
  // Read even when the instance doesn't use it, because hooks must run in the same order at each
  // rendering.
  const assigned = useExperiments();
  const experiments = instance.readsExperiments ? assigned : given;
  const trackSelfDescribingEvent = useCallback(
    (event: TrackedEvent, options?: TrackingOptions) =>
      instance.trackSelfDescribingEvent({ appVersion, country, experiments }, event, options),
    [appVersion, country, experiments, instance],
  );
  return { appId, appVersion, trackSelfDescribingEvent };
};
