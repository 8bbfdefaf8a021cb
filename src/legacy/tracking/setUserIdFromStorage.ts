import { getStorage } from '@/services/session/getStorage';
import { keys } from '@/services/storage/keys';
import { snowplowTracker } from './snowplowTracker';

/** Events tracked from now on carry the id of the user who is logged in, if there is one. */
export const setUserIdFromStorage = async (): Promise<void> => {
  const storage = await getStorage();
  const userId = await storage.getItem(keys.USER_ID);
  // An older login stored a number, which the collector gets as it is.
  if (userId) snowplowTracker.addPayloadPair('uid', userId);
};
