/*
 * Trades the token in the path for an authorization, whose answer decides where the page goes. A
 * failure leads to the login page with its details in the query, a success to the path built from
 * the answer.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { isLeft } from '@/services/codecs/either';
import { t } from '@/services/codecs/t';
import { btoa } from '@/services/primitives/text';
import { useParams } from '@/services/router/router';
import { useAutologinFrame } from '@/services/session/useAutologinFrame';
import { getAuthorizationPath } from '../navigation/getAuthorizationPath';
import { mergeQueryParams } from '../navigation/mergeQueryParams';
import { useAuthQueryParam } from '../navigation/useAuthQueryParam';
import { usePageHistory } from '../navigation/usePageHistory';
import { paths } from '../paths';
import { useLocalization } from '../providers/localization';

/** Logs in with the token in the page's path. Gives the frame that the page has to draw for it. */
export const useAutologinRedirect = (): ReactNode => {
  const { autologinToken } = useParams<{ autologinToken?: string }>();
  if (!autologinToken) throw new Error('The route parameter "autologinToken" is missing.');
  const { country } = useLocalization();
  const target = useAuthQueryParam('redirect_uri', t.string);
  const keep_legacy_session = useAuthQueryParam('keepLegacySession', t.string);
  const history = usePageHistory();
  // The target is stored in base64, which `getTarget` in useAuthorizationCallback.ts reverses with
  // `atob`. Parameters that are missing or empty are left out of the state altogether.
  const [frame, start] = useAutologinFrame({
    country,
    responseType: 'id_token code',
    scope: 'openid+offline',
    state: {
      ...(target && { final_redirect_uri: btoa(target) }),
      ...(keep_legacy_session && { keep_legacy_session }),
    },
  });

  const authorize = useEffectEvent(async () => {
    const answer = await start(autologinToken);
    history.replace(isLeft(answer) ? mergeQueryParams(answer.left)(paths.login) : getAuthorizationPath(answer.right));
  });
  // Runs after the first render is committed, so a frame drawn by the page is in place before
  // `start`. The empty list keeps later renders from sending the token again.
  useEffect(() => {
    authorize();
  }, []);
  return frame;
};
