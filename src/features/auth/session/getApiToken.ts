import { type Either, isLeft, left, right } from '@/services/codecs/either';
import type { Country } from '@/services/localization/countries';
import type { AuthenticationError } from '@/services/rest-api/ApiError';
import { renewTokens } from '@/services/session/renewTokens';
import type { StoredTokens } from '@/services/session/tokenResponse';
import { readTokens } from '@/services/session/tokenStore';
import { hasClaims } from './isUserLoggedIn';
import { requestTokenRefresh } from './requestTokens';

/** Replaces the tokens, or joins whoever is doing so. Gives the access token to use from now on, if there is one. */
export const refreshApiToken = (country: Country, { access_token }: StoredTokens): Promise<string | undefined> =>
  renewTokens({
    accessToken: access_token,
    request: async (refreshToken) => {
      const tokens = await requestTokenRefresh({ country, refreshToken });
      return isLeft(tokens) ? undefined : tokens.right;
    },
  });

const findToken = async (country: Country): Promise<string | undefined> => {
  const tokens = await readTokens();
  if (!tokens || !(await hasClaims())) return undefined;
  const isValid = tokens.expires_at !== undefined && Date.now() <= Date.parse(tokens.expires_at);
  return isValid ? tokens.access_token : refreshApiToken(country, tokens);
};

/** The user's access token at the moment of the call, renewed when it has expired. */
export const getApiToken =
  ({ country }: { country: Country }) =>
  async (): Promise<Either<AuthenticationError, string>> => {
    const token = await findToken(country).catch(() => undefined);
    return token ? right(token) : left({ type: 'AuthenticationError', error: new Error('Token not available.') });
  };
