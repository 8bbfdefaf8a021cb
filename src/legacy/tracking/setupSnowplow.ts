import { build } from '@/device/build';
import { configureTracker } from '@/services/tracking/tracker';
import { setUserIdFromStorage } from './setUserIdFromStorage';
import { snowplowTracker } from './snowplowTracker';

/** Runs once, when the app starts. */
export const setupSnowplow = async (): Promise<void> => {
  configureTracker(snowplowTracker, build.settings.CLIENT_ID);
  await setUserIdFromStorage();
};
