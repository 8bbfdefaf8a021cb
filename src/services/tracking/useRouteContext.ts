import { useEffect } from 'react';
import { useSnowplowContext, useTrackingLocation } from './trackingContext';

/** Names the route that the screen's events tell of. A screen that doesn't call it leaves the name of the one before. */
export const useRouteContext = (routeName: string): void => {
  const location = useTrackingLocation();
  const { instance } = useSnowplowContext('useRouteContext');
  useEffect(() => {
    instance.currentRoute.update({ ...location, currentRouteName: routeName });
  }, [instance, location, routeName]);
};
