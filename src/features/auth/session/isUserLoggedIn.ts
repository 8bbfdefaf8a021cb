import { getStorage } from '@/services/session/getStorage';
import { readTokens } from '@/services/session/tokenStore';
import { keys } from '@/services/storage/keys';

/** Whether the claims of a user are stored, without which no token is given out. */
export const hasClaims = async (): Promise<boolean> => {
  const storage = await getStorage();
  return Boolean(await storage.getItem(keys.AUTHENTICATION_CLAIMS));
};

export const isUserLoggedIn = async (): Promise<boolean> => {
  const tokens = await readTokens();
  return Boolean(tokens?.access_token) && (await hasClaims());
};
