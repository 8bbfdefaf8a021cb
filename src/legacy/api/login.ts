/*
 * Carries a login from the authorization's code to the loaded user: exchange, storage, web session
 * where wanted, removal of the former user, then `getMe`. Each step needs the one before it to
 * succeed. If storing or the web session fails, `purgeAuth` runs; if only `getMe` fails, the
 * session is kept.
 */
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { readAuthSession } from '@/services/session/authSession';
import type { TokenResponse } from '@/services/session/tokenResponse';
import { storeTokens } from '@/services/session/tokenStore';
import { weAreInWeb } from '../environment/environment';
import { createThunk } from '../model/createThunk';
import { AUTH_LOGGED_IN } from '../model/sessionActions';
import { getMe } from '../model/thunks/me';
import type { ApiResponse } from './ApiResponse';
import { saveAuthenticationClaims, saveAuthenticationVersion } from './authenticationClaims';
import { forgetFormerUser } from './revokeAuth';
import { purgeAuth, setUserId } from './tokenSession';

/**
 * The tokens come first, so claims that are refused raise with tokens already stored; `login`
 * purges for that reason. If the app stops in between, `hydrateLegacyAuthentication` can add the
 * rest from the stored id token.
 */
const storeSession = async (tokens: TokenResponse): Promise<void> => {
  await storeTokens(tokens);
  await saveAuthenticationClaims(tokens.id_token);
  await saveAuthenticationVersion('2');
};

type Login = {
  /** The code that the authorization gave. */
  token: string;
  /** Whether a web build also opens a session for the marketplace's web pages. */
  keepLegacySession?: boolean;
};

/** Turns an authorization into a logged-in user. Answers what the last call answered, failed or not. */
export const login = createThunk(
  ({ token, keepLegacySession = true }: Login) =>
    async ({ dispatch }): Promise<ApiResponse> => {
      // The server compares both values with the authorization that gave the code, so they must
      // come from that same session.
      const { codeVerifier, redirectUri } = readAuthSession();
      const granted = await dispatch<TokenResponse>({
        AUTH2: {
          payload: {
            strategy: 'authorization_code',
            code: token,
            code_verifier: codeVerifier,
            redirect_uri: redirectUri,
          },
        },
      });
      // Nothing is stored yet, so there is nothing to purge. Tokens that `auth2` couldn't read end
      // here too, as not ok.
      if (!granted.ok || !granted.payload) return granted;

      try {
        await storeSession(granted.payload);
      } catch (exception) {
        captureSentryException({
          error: new Error('OpenID Connect broken payload'),
          options: {
            extra: { exception },
            fingerprint: ['actions', AUTH_LOGGED_IN],
            level: 'warning',
            tags: { scope: 'store' },
          },
        });
        await purgeAuth();
        return { ...granted, ok: false };
      }

      if (weAreInWeb && keepLegacySession) {
        const session = await dispatch({ API: { route: { domain: 'auth', name: 'CREATE_SESSION' } } });
        if (!session.ok) {
          await purgeAuth();
          return session;
        }
      }

      // This has to come before `getMe`, or it could take the newly loaded user with it.
      await dispatch(forgetFormerUser());
      await dispatch({ type: AUTH_LOGGED_IN });
      const me = await dispatch(getMe());
      if (me.ok && me.payload) await setUserId(me.payload.get('id'));
      return me;
    },
)({ name: AUTH_LOGGED_IN });
