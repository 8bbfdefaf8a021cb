import type { StoredTokens, TokenResponse } from './tokenResponse';
import { readTokens, storeRenewedTokens } from './tokenStore';

type Renewal = {
  /** The token that has to be replaced. */
  accessToken: string | undefined;
  /** Asks the server for new tokens; gives nothing when that fails. */
  request: (refreshToken: string) => Promise<TokenResponse | undefined>;
};

const isValid = ({ expires_at }: StoredTokens): boolean => Date.parse(expires_at ?? '') > Date.now();

const renew = async ({ accessToken, request }: Renewal): Promise<string | undefined> => {
  const stored = await readTokens();
  if (stored && stored.access_token !== accessToken && isValid(stored)) return stored.access_token;
  const refreshToken = stored?.refresh_token;
  if (!refreshToken) return undefined;

  const response = await request(refreshToken);
  const current = await (response ? storeRenewedTokens(refreshToken, response) : readTokens());
  // A refused refresh token says nothing about a session that has begun since.
  const isRefused = !response && current?.refresh_token === refreshToken;
  return isRefused ? undefined : current?.access_token;
};

let running: Promise<string | undefined> | undefined;

/**
 * Gives the access token to use from now on, if there is one. The server takes a refresh token only once, so the whole
 * app shares one renewal: whoever comes while it runs waits for it.
 */
export const renewTokens = (renewal: Renewal): Promise<string | undefined> => {
  running ??= renew(renewal).finally(() => {
    running = undefined;
  });
  return running;
};

/**
 * Whether a server that refuses this access token ends the session. It doesn't when the token has been replaced since, nor
 * when it is being replaced right now: the server may drop the old token before we hear of the new one.
 */
export const endsSession = async (refusedToken: string | undefined): Promise<boolean> => {
  await running?.catch(() => undefined);
  const current = (await readTokens())?.access_token;
  return current === undefined || current === refusedToken;
};
