/*
 * Turns an authorization code and an id token into a stored login. The id token is checked first,
 * against the nonces of the session kept since the authorization began, and only then is the code
 * exchanged for tokens. Tokens, claims and version are stored before the user is read with them,
 * and the user's id follows last. Expected failures come back as a Left with an error code and the
 * state, so callers look at the result instead of catching.
 */
import { type Either, isLeft, left, right } from '@/services/codecs/either';
import { app } from '@/services/configuration/configuration';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import type { Country } from '@/services/localization/countries';
import type { ApiError } from '@/services/rest-api/ApiError';
import { handleApiError } from '@/services/rest-api/handleApiError';
import { idTokenCodec } from '@/services/session/authenticationClaims';
import { readAuthSession } from '@/services/session/authSession';
import { getStorage } from '@/services/session/getStorage';
import type { OAuth2State } from '@/services/session/OAuth2State';
import { storeTokens } from '@/services/session/tokenStore';
import { keys } from '@/services/storage/keys';
import { errors } from '../errors';
import type { OnLogin } from '../providers/hostContexts';
import { clearStoredAuthentication } from '../session/clearStoredAuthentication';
import { exchangeAuthorizationCode, getTokenEndpoint } from '../session/requestTokens';
import { createLegacySession, fetchSelf } from './selfCalls';

export type LoginInput = { code: string; idToken: string; state?: OAuth2State };

export type LoginResult = Either<{ error: string; state: OAuth2State }, { idToken: string; state: OAuth2State }>;

type Host = {
  country: Country;
  /** Tells the app that somebody is logged in. */
  onCompleted: () => void;
  onLogin: OnLogin;
};

/**
 * Without a response, as when the connection is lost, nothing is known about the code. Otherwise
 * the status decides: 400 gives the bad request, 502 the server error.
 */
const exchangeErrorOf = (error: ApiError): string => {
  if (error.type !== 'ResponseError') return errors.unknownErrorDuringAuthorizationCodeExchange;
  return error.response.status < 500
    ? errors.authorizationCodeExchangeBadRequest
    : errors.authorizationCodeExchangeInternalServerError;
};

/**
 * The fixed fingerprint gathers these reports under one issue. The token itself is left out, since
 * it describes a user.
 */
const reportBrokenToken = () =>
  captureSentryException({
    error: new Error('OpenID Connect broken payload'),
    options: { fingerprint: ['auth', errors.idTokenDecodingFailed], level: 'error', tags: { scope: 'auth' } },
  });

/**
 * Makes a logged-in user of an authorization's answer. The order in which things are stored is fixed: the user is read
 * with the token, which is given out only when the claims are stored too.
 */
export const completeLogin = async (
  { code, idToken, state = { keep_legacy_session: '1' } }: LoginInput,
  { country, onCompleted, onLogin }: Host,
): Promise<LoginResult> => {
  const claims = idTokenCodec.decode(idToken);
  if (isLeft(claims)) {
    reportBrokenToken();
    return left({ error: errors.idTokenDecodingFailed, state });
  }
  const { nonce, social_login_provider, social_user_only } = claims.right;
  // Such an account ends here, before the code is spent. The provider from the claims joins the
  // state, so that the caller can tell which one it was.
  if (social_user_only) {
    return left({ error: errors.accountNotFound, state: { ...state, social_login_provider } });
  }
  const { codeVerifier, nonces, redirectUri } = readAuthSession();
  // A missing nonce fails like a foreign one. The check stands before the exchange, so an answer
  // to a question this session never asked does not use the code or store anything.
  if (!nonce || !nonces.includes(nonce)) return left({ error: errors.nonceMismatch, state });

  // The verifier and the redirect address must be those of the authorization request, which is why
  // they come from the session and not from the caller.
  const tokens = await exchangeAuthorizationCode({ code, codeVerifier, country, redirectUri });
  if (isLeft(tokens)) {
    handleApiError({ endpoint: getTokenEndpoint(country), error: tokens.left, method: 'POST' });
    return left({ error: exchangeErrorOf(tokens.left), state });
  }
  const storage = await getStorage();
  await storeTokens(tokens.right);
  await storage.setItem(keys.AUTHENTICATION_CLAIMS, claims.right);
  await storage.setItem(keys.AUTHENTICATION_VERSION, '2');

  const self = await fetchSelf(country);
  if (isLeft(self)) {
    // Tokens and claims are already stored here. Left in place, they would look like a login
    // although the user's id is unknown.
    await clearStoredAuthentication();
    return left({ error: errors.failedToFetchMe, state });
  }
  // Only the string '0' switches this off, so a state without the key opens the session too. The
  // result is not looked at: a failed call does not end the login.
  if (app.web && state.keep_legacy_session !== '0') await createLegacySession(country);
  await storage.setItem(keys.USER_ID, String(self.right.data.get('id')));
  // The host is awaited first, so the app hears of the login only when the host's own work is
  // done.
  await onLogin();
  onCompleted();
  return right({ idToken, state });
};
