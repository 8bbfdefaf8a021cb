/*
 * Logs in with a one-time code instead of a login page. The frame trades the code for an
 * authorization's answer, and the shared login operation turns that answer into a stored login.
 */
import type { ReactNode } from 'react';
import { isLeft } from '@/services/codecs/either';
import type { Country } from '@/services/localization/countries';
import type { OAuth2State } from '@/services/session/OAuth2State';
import { useAutologinFrame } from '@/services/session/useAutologinFrame';
import type { LoginResult } from './completeLogin';
import { useLogin } from './useLogin';

type Options = { country: Country; scope: string; state?: OAuth2State; timeout?: number };

/** A login without a page: the frame to draw while it runs, and the operation that takes a one-time code. */
export const useLoginWithAutologinToken = ({
  country,
  scope,
  state = { keep_legacy_session: '1' },
  timeout,
}: Options): readonly [frame: ReactNode, loginWithCode: (altk: string) => Promise<LoginResult>] => {
  // Both parts are asked for because the login needs both: the id token for the claims and the
  // code for the tokens.
  const [frame, start] = useAutologinFrame({ country, responseType: 'id_token code', scope, state, timeout });
  const login = useLogin();
  const loginWithCode = async (altk: string): Promise<LoginResult> => {
    const answer = await start(altk);
    // A failed frame is handed on unchanged and nothing is stored. Callers thus find both kinds of
    // failure in one Left.
    return isLeft(answer) ? answer : login(answer.right);
  };
  return [frame, loginWithCode];
};
