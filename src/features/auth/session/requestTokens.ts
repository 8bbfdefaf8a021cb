/*
 * Gets tokens in two ways, for an authorization code or for a refresh token. Both fill in a form
 * that one shared function posts, url-encoded, to the country's token endpoint. The answer is
 * decoded before a caller sees it, and request and response errors come back as a left value.
 */
import { type Either, isLeft, pipe } from '@/services/codecs/either';
import { t } from '@/services/codecs/t';
import { oneOf } from '@/services/codecs/unions';
import { getApiBaseUrl, getAuthClient } from '@/services/configuration/configuration';
import type { Country } from '@/services/localization/countries';
import type { RequestError, ResponseError } from '@/services/rest-api/ApiError';
import { post, withBody, withDecoder, withHeaders } from '@/services/rest-api/request';
import { encodeQueryValues, joinQueryPairs } from '@/services/session/queryPairs';
import { type TokenResponse, tokenResponseCodec } from '@/services/session/tokenResponse';

/**
 * Both spellings of the type are accepted; another kind, such as `mac`, fails the decoding, and
 * `getApiToken` then has no token to give.
 */
const bearer = t.exact(t.type({ token_type: oneOf('Bearer', 'bearer') }));
const codec = t.intersection([tokenResponseCodec, bearer]);

type Tokens = Either<RequestError | ResponseError, TokenResponse>;

export const getTokenEndpoint = (country: Country): string => `${getApiBaseUrl(country)}/oauth2/token`;

/** Asks the country's authorization server for tokens. */
const requestTokens = async (country: Country, form: Readonly<Record<string, string>>): Promise<Tokens> => {
  const result = await pipe(
    post,
    withHeaders({ 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' }),
    withBody(joinQueryPairs(encodeQueryValues(form))),
    withDecoder(codec),
  )(getTokenEndpoint(country))();
  // On success only the decoded body is passed on, in place of the whole response.
  return isLeft(result) ? result : { ...result, right: result.right.data };
};

export const requestTokenRefresh = ({ country, refreshToken }: { country: Country; refreshToken: string }) =>
  requestTokens(country, {
    client_id: getAuthClient(country),
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
  });

type Exchange = { code: string; codeVerifier: string; country: Country; redirectUri: string };

/**
 * By the OAuth standard, `redirectUri` must equal the one sent when the code was requested, and
 * `codeVerifier` must belong to the challenge sent then.
 */
export const exchangeAuthorizationCode = ({ code, codeVerifier, country, redirectUri }: Exchange) =>
  requestTokens(country, {
    code,
    code_verifier: codeVerifier,
    redirect_uri: redirectUri,
    client_id: getAuthClient(country),
    grant_type: 'authorization_code',
  });
