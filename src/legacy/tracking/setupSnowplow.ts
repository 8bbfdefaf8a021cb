/*
 * Gives the tracker its client id, then waits until the stored user id, if there is one, is
 * attached.
 */
import { configureTracker } from '@/services/tracking/tracker';
import { clientId } from '../api/resources/configs';
import { setUserIdFromStorage } from './setUserIdFromStorage';
import { snowplowTracker } from './snowplowTracker';

/** Runs once, when the app starts. */
export const setupSnowplow = async (): Promise<void> => {
  configureTracker(snowplowTracker, clientId);
  await setUserIdFromStorage();
};
