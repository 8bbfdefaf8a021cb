import { type Either, left, right } from '../codecs/either';
import { getAuthClient } from '../configuration/configuration';
import type { Country } from '../localization/countries';
import { type AuthSession, readAuthSession, writeAuthSession } from './authSession';
import { getAuthorizationOrigin } from './getAuthorizationOrigin';
import type { OAuth2State } from './OAuth2State';
import type { ResponseType } from './parseAuthorizationResponse';
import { computeCodeChallenge, generateCodeVerifier, generateNonce } from './proofKey';
import { encodeQueryValues, joinQueryPairs } from './queryPairs';

export type AuthorizationRequest = {
  country: Country;
  redirectUri: string;
  responseType: ResponseType;
  scope: string;
  state?: OAuth2State;
};

type UrlFailure = { error: 'authentication_uri_generation_failed' };

let newVerifier: string | undefined;

/** One verifier serves a whole run of the app, also two screens that open together and find none stored yet. */
const getVerifier = ({ codeVerifier }: AuthSession): string => {
  if (codeVerifier) return codeVerifier;
  newVerifier ??= generateCodeVerifier();
  return newVerifier;
};

/** The address at which a login begins. The session then holds what its end needs. Never rejects. */
export const buildAuthorizationUrl = async ({
  country,
  redirectUri,
  responseType,
  scope,
  state,
}: AuthorizationRequest): Promise<Either<UrlFailure, string>> => {
  try {
    const codeVerifier = getVerifier(readAuthSession());
    const challenge = await computeCodeChallenge(codeVerifier);
    const nonce = generateNonce();
    // Read anew: another address may have been built during the wait.
    const nonces = [...new Set([...readAuthSession().nonces, nonce])];
    writeAuthSession({ codeVerifier, nonces, redirectUri });
    const query = joinQueryPairs({
      client_id: getAuthClient(country),
      code_challenge_method: 'S256',
      max_age: '0',
      nonce,
      redirect_uri: redirectUri,
      scope,
      ...encodeQueryValues({ code_challenge: challenge, response_type: responseType, ...(state && { state }) }),
    });
    return right(`${getAuthorizationOrigin(country)}/oauth2/auth?${query}`);
  } catch {
    return left({ error: 'authentication_uri_generation_failed' });
  }
};
