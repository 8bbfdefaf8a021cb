import { useEffect } from 'react';
import { t } from '@/services/codecs/t';
import { authMethodCodec } from '@/services/session/OAuth2State';
import { useAuthQueryParam } from '../navigation/useAuthQueryParam';
import type { AuthMethod } from './getLoginErrorMessage';
import { reportLoginFailure } from './reportLoginFailure';

export type LoginFailure = { authMethod?: AuthMethod; error: string };

/** Why the user was sent back to the login page; nothing when nothing has failed. */
export const useLoginFailure = (): LoginFailure | undefined => {
  const error = useAuthQueryParam('error', t.string);
  const authMethod = useAuthQueryParam('auth_method', authMethodCodec);
  return error ? { authMethod, error } : undefined;
};

/** Tells the user and the crash service, once for each failure. */
export const useFailureNotice = ({ authMethod, error }: LoginFailure, showToast: () => void): void => {
  useEffect(() => {
    showToast();
    reportLoginFailure({ authMethod, error });
  }, [authMethod, error, showToast]);
};
