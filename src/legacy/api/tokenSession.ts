/*
 * Keeps the login of this device: hands out its access token, tells whether there is one, and
 * removes it. Tokens live in the token store, the user's id both in the storage and in the
 * tracker. `getBearer` renews through the dispatch it is given.
 */
import { getStorage } from '@/services/session/getStorage';
import { renewTokens } from '@/services/session/renewTokens';
import type { TokenResponse } from '@/services/session/tokenResponse';
import { readTokens, removeTokens } from '@/services/session/tokenStore';
import { keys } from '@/services/storage/keys';
import type { Dispatch } from '../model/Dispatch';
import { snowplowTracker } from '../tracking/snowplowTracker';
import { isAfter, moment } from '../utils/date';

/** The token with which calls are made in the user's name, renewed if it has expired. */
export const getBearer = async (dispatch: Dispatch): Promise<string | undefined> => {
  const tokens = await readTokens();
  if (!tokens) return undefined;
  const { access_token: accessToken, expires_at: expiresAt } = tokens;
  // The end itself no longer counts as valid, and tokens without an end always go on to the
  // renewal.
  if (expiresAt && isAfter(expiresAt, moment())) return accessToken;

  return renewTokens({
    accessToken,
    request: async (refreshToken) => {
      const request = { AUTH2: { payload: { strategy: 'refresh_token', refresh_token: refreshToken } } } as const;
      const { ok, payload } = await dispatch<TokenResponse>(request);
      // A refused renewal becomes undefined here, not an exception.
      return ok ? payload : undefined;
    },
  });
};

/**
 * Expired tokens count too: nothing is checked but that some are stored.
 */
export const doesAuthExist = async (): Promise<boolean> => Boolean(await readTokens());

export const setUserId = async (id: string): Promise<void> => {
  const storage = await getStorage();
  await storage.setItem(keys.USER_ID, id);
  snowplowTracker.setUserId(id);
};

export const unsetUserId = async (): Promise<void> => {
  const storage = await getStorage();
  await storage.removeItem(keys.USER_ID);
  snowplowTracker.setUserId('');
};

/** Removes all that a login has left on the device. */
export const purgeAuth = async (): Promise<void> => {
  // The tokens go first, so if a later step fails the login is gone already. Whoever needs
  // `doesAuthExist` has to ask before this, as `revokeAuth` does.
  await removeTokens();
  const storage = await getStorage();
  await storage.removeItem(keys.AUTHENTICATION_VERSION);
  await storage.removeItem(keys.AUTHENTICATION_CLAIMS);
  await unsetUserId();
};
