import { grantTokens } from '@sandbox/areas/authorization/tokens.ts';
import { storeTokens } from '../services/session/tokenStore';
import { connectSandbox } from './connectSandbox';

/** Puts a sandbox of its own behind the doors to the servers, and the tokens of the account where a login leaves them. */
export const logInToSandbox = async (email: string) => {
  const state = connectSandbox();
  const user = state.users.find((account) => account.email === email);
  if (!user) throw new Error(`There is no account ${email}.`);
  const session = { impersonated: false, nonce: '', socialProvider: null };
  const tokens = grantTokens(state, user, 'tarvelino-frontend', session);
  await storeTokens(tokens);
  return { apiToken: tokens.access_token, state, user };
};
