import { useEffect, useEffectEvent } from 'react';
import { isLeft } from '@/services/codecs/either';
import { t } from '@/services/codecs/t';
import { atob } from '@/services/primitives/text';
import { useHistory } from '@/services/router/router';
import { type OAuth2State, oauth2StateCodec, type SocialProvider } from '@/services/session/OAuth2State';
import { errors } from '../errors';
import { useLogin } from '../login/useLogin';
import { mergeQueryParams } from '../navigation/mergeQueryParams';
import { useAuthQueryParam } from '../navigation/useAuthQueryParam';
import { paths } from '../paths';
import { useDefaultRedirectUri } from '../providers/hostContexts';

const fragment = { parseFragment: true };

/** Where the state says that the login leads. What else it holds goes there too, but for what the login itself needed. */
const getTarget = (state: OAuth2State, defaultRedirectUri: string): string => {
  const {
    altk: _altk,
    application_context: _context,
    auth_method: _method,
    error: _error,
    final_redirect_uri: path,
    keep_legacy_session: _session,
    origin: _origin,
    social_login_provider: _provider,
    target: _target,
    ...others
  } = state;
  return mergeQueryParams(others)(path ? atob(path) : defaultRedirectUri);
};

/** Ends a login with the answer in the page's address, and leads to what the user wanted to see. */
export const useAuthorizationCallback = (): void => {
  const code = useAuthQueryParam('code', t.string, fragment);
  const error = useAuthQueryParam('error', t.string, fragment);
  const idToken = useAuthQueryParam('id_token', t.string, fragment);
  const state = useAuthQueryParam('state', oauth2StateCodec, fragment);
  const defaultRedirectUri = useDefaultRedirectUri();
  const history = useHistory();
  const login = useLogin();

  const sendBack = (reason: string | undefined, provider?: SocialProvider): void => {
    const { altk: _, ...rest } = state ?? {};
    const answer = {
      error: reason,
      auth_method: provider && `${provider}_social_login`,
      state: state && rest,
    };
    history.replace(mergeQueryParams(answer)(paths.login));
  };

  const complete = useEffectEvent(async () => {
    // Only a link from outside comes without a state: it ends no login of this app.
    if (error || !state) return sendBack(error);
    if (!code) return sendBack(errors.missingAuthorizationCodeInQueryParams);
    if (!idToken) return sendBack(errors.missingIdTokenInQueryParams);
    try {
      const result = await login({ code, idToken, state });
      if (isLeft(result)) {
        const { error: reason, state: failed } = result.left;
        const provider = failed.social_login_provider ?? state.social_login_provider;
        return sendBack(reason, reason === errors.accountNotFound ? provider : undefined);
      }
      history.replace(getTarget(state, defaultRedirectUri));
    } catch (exception) {
      sendBack(exception instanceof Error ? exception.message : String(exception));
    }
  });

  useEffect(() => {
    complete();
  }, []);
};
