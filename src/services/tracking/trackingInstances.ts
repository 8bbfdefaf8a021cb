import { createTrackingInstance } from './createTrackingInstance';

/** For the packages of merchants, and for explore. */
export const primaryTracking = createTrackingInstance();

export const requestCreationTracking = createTrackingInstance({ configuresOnChange: true, reportsFailures: true });

export const customerNavigationTracking = createTrackingInstance({ readsExperiments: true });
