import { useContext } from 'react';
import { useDispatch } from '@/services/primitives/store';
import { OnLoginCallbackContext } from '../providers/hostContexts';
import { useLocalization } from '../providers/localization';
import { login } from '../state';
import { completeLogin, type LoginInput, type LoginResult } from './completeLogin';

/** Gives the operation that ends a login, from an authorization's answer to a user who is logged in. */
export const useLogin = (): ((input: LoginInput) => Promise<LoginResult>) => {
  const { country } = useLocalization();
  const { onLogin } = useContext(OnLoginCallbackContext);
  const dispatch = useDispatch();
  return (input) => completeLogin(input, { country, onCompleted: () => dispatch(login()), onLogin });
};
