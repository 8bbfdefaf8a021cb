import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { type Either, isLeft, right } from '@/services/codecs/either';
import type { Country } from '@/services/localization/countries';
import { noop } from '@/services/primitives/noop';
import type { AuthenticationError } from '@/services/rest-api/ApiError';
import type { StoredTokens } from '@/services/session/tokenResponse';
import { hearNewTokens, readTokens } from '@/services/session/tokenStore';
import { useLocalization } from '../providers/localization';
import { getApiToken, refreshApiToken } from './getApiToken';
import { startLongTimer } from './startLongTimer';

/** How long before its end a token is renewed. */
const margin = 60_000;

const getDelay = ({ expires_at = '' }: StoredTokens): number =>
  Math.max(Date.parse(expires_at) - Date.now() - margin, 0) || 0;

type ApiToken = Either<AuthenticationError, string>;

/** Hands out the token of the country, and each that replaces it, until the returned operation is called. */
const keepToken = (country: Country, onToken: (token: ApiToken) => void): (() => void) => {
  let isWanted = true;
  let stopHearing: () => void = noop;
  let stopTimer: () => void = noop;

  const hold = (tokens: StoredTokens, delay: number): void => {
    if (tokens.access_token) onToken(right(tokens.access_token));
    stopTimer();
    // A renewal that fails is the last. Should somebody else renew the tokens later, they are heard of all the same.
    stopTimer = startLongTimer(() => void refreshApiToken(country, tokens).catch(noop), delay);
  };

  const open = async (): Promise<void> => {
    const token = await getApiToken({ country })();
    const tokens = await readTokens().catch(noop);
    if (!isWanted) return;
    // Who can't have a token counts as a guest until the screen opens again, even if somebody logs in on it.
    if (isLeft(token) || !tokens) {
      onToken(token);
      return;
    }
    hold(tokens, getDelay(tokens));
    stopHearing = hearNewTokens((renewed) => {
      // Tokens that live no longer than the margin would be renewed without a pause.
      const { expires_in = 0 } = renewed;
      hold(renewed, getDelay(renewed) || Math.max((expires_in * 1000) / 2, 1000));
    });
  };

  open();
  return () => {
    isWanted = false;
    stopHearing();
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
