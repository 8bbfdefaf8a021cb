import { isRight } from '../codecs/either';
import { keys } from '../storage/keys';
import { getStorage } from './getStorage';
import { type StoredTokens, storedTokensCodec, type TokenResponse } from './tokenResponse';

/** Clocks are corrected by some seconds now and then. */
const tolerance = 60_000;

/**
 * A token whose end lies further ahead than it lasts was stored before the clock was set back. It may have ended long ago,
 * and the server ends the session of whoever uses it, so it goes without an end: as one to renew.
 */
const withoutFalseEnd = (tokens: StoredTokens): StoredTokens => {
  const { expires_at: end = '', expires_in: seconds = Number.POSITIVE_INFINITY, ...rest } = tokens;
  const isFalse = Date.parse(end) - Date.now() > seconds * 1000 + tolerance;
  return isFalse ? { ...rest, expires_in: seconds } : tokens;
};

/** The tokens of whoever is logged in. */
export const readTokens = async (): Promise<StoredTokens | undefined> => {
  const storage = await getStorage();
  const tokens = storedTokensCodec.decode(await storage.getItem(keys.AUTH));
  return isRight(tokens) ? withoutFalseEnd(tokens.right) : undefined;
};

type Listener = (tokens: StoredTokens) => void;

const listeners = new Set<Listener>();

/** Tells of all tokens that are stored from now on, by a login or a renewal, until the returned operation is called. */
export const hearNewTokens = (listener: Listener): (() => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

let last: Promise<unknown> = Promise.resolve();

/** Gives what is stored afterwards. Changes wait for each other: none may bring back what another has just removed. */
const changeTokens = (
  change: (stored: StoredTokens | undefined) => StoredTokens | undefined,
): Promise<StoredTokens | undefined> => {
  const changed = last.then(async () => {
    const storage = await getStorage();
    const stored = await readTokens();
    const tokens = change(stored);
    if (!tokens) await storage.removeItem(keys.AUTH);
    else if (tokens !== stored) {
      await storage.setItem(keys.AUTH, tokens);
      for (const listener of listeners) listener(tokens);
    }
    return tokens;
  });
  last = changed.catch(() => undefined);
  return changed;
};

const withResponse = (stored: StoredTokens | undefined, response: TokenResponse): StoredTokens => ({
  ...stored,
  ...response,
  expires_at: new Date(Date.now() + response.expires_in * 1000).toISOString(),
});

export const storeTokens = async (response: TokenResponse): Promise<void> => {
  await changeTokens((stored) => withResponse(stored, response));
};

/** Stores tokens that were got for a refresh token, unless the session that it belonged to has ended since. */
export const storeRenewedTokens = (refreshToken: string, response: TokenResponse): Promise<StoredTokens | undefined> =>
  changeTokens((stored) => (stored?.refresh_token === refreshToken ? withResponse(stored, response) : stored));

export const removeTokens = async (): Promise<void> => {
  await changeTokens(() => undefined);
};
