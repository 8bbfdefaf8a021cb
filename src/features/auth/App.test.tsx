/*
 * Opens the authentication pages at a path and checks where the user ends up, in which order pages
 * are loaded ahead, and how a logout finishes. A test that needs a user calls `storeLogin` before
 * `openAuthentication`, since the guards look at the stored login once the pages are drawn. Timers
 * are faked for each test, so the logout's time limit costs no real waiting.
 */
import { screen } from '@testing-library/react-native';
import { openAuthentication } from '@/testing/openAuthentication';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { lazyPages } from './pages/lazyPages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['a guest', '/authentication/login', '/authentication/login', () => undefined],
  ['a guest', '/authentication/logout', '/onboarding/crossroad', () => undefined],
  ['a user', '/authentication/login', '/dashboard', storeLogin],
  ['a user', '/authentication/login?application_context=native', '/authentication/login', storeLogin],
  ['a user', '/authentication/autologin/code', '/authentication/autologin/code', storeLogin],
])('%s who opens %s comes to %s', async (_, path, end, arrange) => {
  arrange();
  const { actions, getPath } = await openAuthentication(path);
  // Compares the path alone: `/authentication/login?application_context=native` counts as
  // `/authentication/login`.
  expect(getPath().split('?')[0]).toBe(end);
  expect(actions).toEqual([]);
});

it('loads the open page in both looks, then the one that mostly follows', async () => {
  const log: string[] = [];
  const { magicLink, magicLinkRequested } = lazyPages;
  for (const [name, page] of Object.entries({ magicLink, magicLinkRequested })) {
    // Both looks log the same name, so each page has to show up twice, and the second page only
    // after both looks of the first.
    for (const look of [page.classic, page.rebranded]) {
      jest.spyOn(look, 'preload').mockImplementation(async () => {
        log.push(name);
        return { default: () => null };
      });
    }
  }
  await openAuthentication('/authentication/magic-link');
  expect(log).toEqual(['magicLink', 'magicLink', 'magicLinkRequested', 'magicLinkRequested']);
  jest.restoreAllMocks();
});

it('logs out when the host has used the token for the last time', async () => {
  storeLogin();
  // The host still finds the login in storage when it is called, and its failure doesn't stop the
  // logout: afterwards only the version entry is left.
  const onLogout = jest.fn(async () => {
    expect(readStored()).toHaveProperty('auth');
    throw new Error('The device cannot be unregistered.');
  });
  const { actions, getPath } = await openAuthentication('/authentication/logout', { onLogout });
  expect(onLogout).toHaveBeenCalledTimes(1);
  expect(readStored()).toEqual({ 'authentication-version': '2' });
  expect(actions).toEqual(['auth:LOGOUT']);
  expect(getPath()).toBe('/authentication/login');
});

it('logs out whom no token can be had for, and does not wait for ever for the host', async () => {
  storeLogin({ 'authentication-claims': undefined });
  // This promise never settles, so only the time limit can end the wait: after 9 seconds the login
  // is still stored, after 10 it is gone.
  const onLogout = () => new Promise<void>(() => undefined);
  const { getPath, pass } = await openAuthentication('/authentication/logout', { onLogout });
  expect(screen.getByLabelText('Caricamento')).toBeTruthy();
  await pass(9_000);
  expect(readStored()).toHaveProperty('auth');
  await pass(1_000);
  expect(readStored()).not.toHaveProperty('auth');
  expect(getPath()).toBe('/authentication/login');
});
