/*
 * Names the user properties and passes their values to a setter that discards them, so on the
 * phone the calls have no lasting effect.
 */
import { getFingerprint } from '@/services/storage/getFingerprint';
import { APPLICATION_PLATFORM, APPLICATION_VERSION } from '../environment/environment';

/** What a tag manager may know of the user. */
export const trackingUserProperties = {
  APPLICATION_PLATFORM: 'platform',
  APPLICATION_VERSION: 'version',
  CLIENT_ID: 'clientId',
  FINGERPRINT: 'fingerprint',
  USER_ID: 'userId',
} as const;

/**
 * The union of the values, such as 'clientId', not of the keys.
 */
type Property = (typeof trackingUserProperties)[keyof typeof trackingUserProperties];

/** The phone's tag manager keeps no user properties. */
export const setUserProperty = (_: { property: Property; value: string | number }): void => {};

export const bootstrapDataLayer = async ({ clientId }: { clientId: string }): Promise<void> => {
  setUserProperty({ property: trackingUserProperties.CLIENT_ID, value: clientId });
  // The prefix marks the native app: 'android' becomes 'native-android'.
  setUserProperty({ property: trackingUserProperties.APPLICATION_PLATFORM, value: `native-${APPLICATION_PLATFORM}` });
  setUserProperty({ property: trackingUserProperties.APPLICATION_VERSION, value: APPLICATION_VERSION });
  // The fingerprint is still awaited, so a failure to get it rejects the whole call.
  setUserProperty({ property: trackingUserProperties.FINGERPRINT, value: await getFingerprint() });
};
