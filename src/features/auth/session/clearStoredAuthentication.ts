/*
 * Removes tokens, claims and user id one after another; when one step rejects, the later ones
 * don't run and the caller gets the failure.
 */
import { getStorage } from '@/services/session/getStorage';
import { removeTokens } from '@/services/session/tokenStore';
import { keys } from '@/services/storage/keys';

/** Forgets who is logged in. */
export const clearStoredAuthentication = async (): Promise<void> => {
  await removeTokens();
  const storage = await getStorage();
  await storage.removeItem(keys.AUTHENTICATION_CLAIMS);
  await storage.removeItem(keys.USER_ID);
};
