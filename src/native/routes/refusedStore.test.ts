/*
 * Checks that a login still yields an API token when writes to the device's document store are
 * rejected. Tokens granted by the sandbox are stored first, the claims from their id token after
 * that, and only then is getApiToken asked.
 */
import { documentStore } from '@/device/document-store/fake';
import { isRight } from '@/services/codecs/either';
import { connectSandbox } from '@/testing/connectSandbox';

it('a login by a link counts for the newer screens too on a device that stores nothing', async () => {
  documentStore.setItem.mockRejectedValue(new Error('refused'));
  // The app tries the device's store as soon as its modules load.
  const { getApiToken } = await import('@/features/auth');
  const { saveAuthenticationClaims } = await import('@/legacy/api/authenticationClaims');
  const { storeTokens } = await import('@/services/session/tokenStore');
  const { grantTokens } = await import('@sandbox/areas/authorization/tokens.ts');

  const state = connectSandbox();
  const [user] = state.users;
  if (!user) throw new Error('There is no account.');
  const tokens = grantTokens(state, user, 'tarvelino-frontend', {
    impersonated: false,
    nonce: '',
    socialProvider: null,
  });
  await storeTokens(tokens);
  await saveAuthenticationClaims(tokens.id_token);
  // The first call only builds the task and the second runs it; a Right means that a token was
  // found.
  expect(isRight(await getApiToken({ country: 'IT' })())).toBe(true);
});
