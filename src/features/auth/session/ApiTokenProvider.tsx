import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { type Either, isLeft } from '@/services/codecs/either';
import type { Country } from '@/services/localization/countries';
import { noop } from '@/services/primitives/noop';
import type { AuthenticationError } from '@/services/rest-api/ApiError';
import type { StoredTokens } from '@/services/session/tokenResponse';
import { readTokens } from '@/services/session/tokenStore';
import { useLocalization } from '../providers/localization';
import { getApiToken, refreshApiToken } from './getApiToken';
import { startLongTimer } from './startLongTimer';

/** How long before its end a token is renewed. */
const margin = 60_000;

type ApiToken = Either<AuthenticationError, string>;

/** Tokens that live no longer than the margin would be renewed without a pause. */
const getDelay = ({ expires_at, expires_in = 0 }: StoredTokens, isRenewed: boolean): number => {
  const delay = Date.parse(expires_at ?? '') - Date.now() - margin;
  if (delay > 0) return delay;
  return isRenewed ? Math.max((expires_in * 1000) / 2, 1000) : 0;
};

/** Hands out the token of the country, and each that replaces it, until the returned operation is called. */
const keepToken = (country: Country, onToken: (token: ApiToken) => void): (() => void) => {
  let isWanted = true;
  let stopTimer = noop;

  const renew = async (tokens: StoredTokens): Promise<void> => {
    if (await refreshApiToken(country, tokens)) await begin(true);
  };

  const begin = async (isRenewed: boolean): Promise<void> => {
    const tokens = await readTokens();
    const token = await getApiToken({ country })();
    if (!isWanted) return;
    onToken(token);
    // A renewal that fails is the last: whoever needs a token later asks for it then.
    if (tokens) stopTimer = startLongTimer(() => void renew(tokens).catch(noop), getDelay(tokens, isRenewed));
  };

  begin(false).catch(noop);
  return () => {
    isWanted = false;
    stopTimer();
  };
};

const ApiTokenContext = createContext<string | undefined>(undefined);
ApiTokenContext.displayName = 'Auth.ApiTokenContext';

type Props = { children: ReactNode; fallback: ReactNode };

/** Gives its children an access token that is renewed before it ends. Draws `fallback` when none can be had. */
export const ApiTokenProvider = ({ children, fallback }: Props) => {
  const { country } = useLocalization();
  const [token, setToken] = useState<ApiToken>();
  useEffect(() => keepToken(country, setToken), [country]);
  if (!token) return null;
  return isLeft(token) ? fallback : <ApiTokenContext value={token.right}>{children}</ApiTokenContext>;
};

export const useApiToken = (): string => {
  const token = useContext(ApiTokenContext);
  if (token) return token;
  throw new Error('This hook must be used in a child of AssertAuthenticated');
};
