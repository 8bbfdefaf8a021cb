import { loginBrowser } from '@/device/login-browser';
import { isLeft, left, right } from '@/services/codecs/either';
import { noop } from '@/services/primitives/noop';
import type { AuthorizationRequest } from '@/services/session/buildAuthorizationUrl';
import type { OAuth2State } from '@/services/session/OAuth2State';
import { type AuthorizationResponse, parseAuthorizationResponse } from '@/services/session/parseAuthorizationResponse';
import { errors } from '../errors';
import { parseAnswer } from '../navigation/parseQueryString';
import { useAuthorizationUrl } from './useAuthorizationUrl';

/** Where the login page sends the user back to the app. */
const redirectUri = 'tarvelino://authentication';

export type PopupCallbacks = {
  onError: (failure: { error: string; state?: OAuth2State }) => void;
  onOpen?: () => void;
  onSuccess: (response: AuthorizationResponse & { state?: OAuth2State }) => void;
};

/** Shows the server's login page and reads what it answers. */
const visit = async (url: string, responseType: AuthorizationRequest['responseType']) => {
  const outcome = await loginBrowser.open(url, redirectUri).catch(() => undefined);
  if (!outcome) return left({ error: errors.authenticationPopupBlocked });
  const answer = outcome.type === 'success' ? parseAuthorizationResponse(parseAnswer(outcome.url)) : undefined;
  if (!answer) return left({ error: errors.authenticationPopupClosed });
  if (isLeft(answer)) return answer;
  return answer.right.responseType === responseType
    ? right(answer.right)
    : left({ error: errors.responseTypeMismatch });
};

/**
 * Gives the operation that lets the user log in on the server's own page, in a browser inside the app. Every outcome is
 * reported, but for a device that has no such browser: there nothing happens.
 */
export const useAuthenticationPopup = ({
  onError,
  onOpen = noop,
  onSuccess,
  ...request
}: Omit<AuthorizationRequest, 'redirectUri'> & PopupCallbacks): (() => Promise<void>) => {
  const { responseType, state } = request;
  const url = useAuthorizationUrl({ ...request, redirectUri });
  return async () => {
    if (!url) return;
    if (isLeft(url)) {
      onError({ ...url.left, state });
      return;
    }
    const isAvailable = await loginBrowser.isAvailable().catch(() => undefined);
    if (isAvailable === undefined) onError({ error: errors.authenticationPopupCrashed, state });
    if (!isAvailable) return;
    onOpen();
    const answer = await visit(url.right, responseType);
    if (isLeft(answer)) onError({ ...answer.left, state });
    else onSuccess({ ...answer.right, state });
  };
};
