/*
 * Hands the tracking instance with its identity, and the current location, down the React tree
 * through two contexts. Both start out undefined, and the hooks throw when no provider stands
 * above, so their callers needn't check for a missing value.
 */
import { createContext, useContext } from 'react';
import type { LocationParts } from './cleanLocation';
import type { TrackingIdentity, TrackingInstance } from './createTrackingInstance';

type Snowplow = TrackingIdentity & { appId: string; instance: TrackingInstance };

export const SnowplowContext = createContext<Snowplow | undefined>(undefined);

/**
 * `caller` is the name of the hook that asks, so the error points to it.
 */
export const useSnowplowContext = (caller: string): Snowplow => {
  const value = useContext(SnowplowContext);
  if (!value) throw new Error(`${caller} must be used inside a SnowplowProvider.`);
  return value;
};

const TrackingLocationContext = createContext<LocationParts | undefined>(undefined);

export const TrackingLocationProvider = TrackingLocationContext.Provider;

export const useTrackingLocation = (): LocationParts => {
  const location = useContext(TrackingLocationContext);
  if (!location) throw new Error('useRouteContext must be used inside a TrackingLocationProvider.');
  return location;
};
