import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';
import type { ExperimentAssignment } from '@/services/experiments/ExperimentAssignment';
import type { LocationParts } from './cleanLocation';
import type { TrackingInstance } from './createTrackingInstance';
import { SnowplowContext, TrackingLocationProvider } from './trackingContext';
import { primaryTracking } from './trackingInstances';

type SnowplowProviderProps = {
  children: ReactNode;
  experiments?: ExperimentAssignment;
  instance?: TrackingInstance;
  location: LocationParts;
  options: { appId: string; appVersion: string; country: string };
};

/** A package's identity towards analytics. Packages of one instance share its tracker: the last one drawn names the app. */
export const SnowplowProvider = ({
  children,
  experiments,
  instance = primaryTracking,
  location: { hash, pathname, search },
  options: { appId, appVersion, country },
}: SnowplowProviderProps) => {
  // Consumers track anew when these values change, so each keeps its identity until then.
  const identity = useMemo(
    () => ({ appId, appVersion, country, experiments, instance }),
    [appId, appVersion, country, experiments, instance],
  );
  const location = useMemo(() => ({ hash, pathname, search }), [hash, pathname, search]);

  const configuredFor = useRef<typeof identity>(undefined);
  // A layout effect runs before the effects in which the screens below track their first events.
  useLayoutEffect(() => {
    if (instance.configuresOnChange && configuredFor.current === identity) return;
    configuredFor.current = identity;
    instance.configure(appId);
  });

  return (
    <SnowplowContext value={identity}>
      <TrackingLocationProvider value={location}>{children}</TrackingLocationProvider>
    </SnowplowContext>
  );
};
