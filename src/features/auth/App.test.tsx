import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { createHistory } from '@/services/router/createHistory';
import { Router } from '@/services/router/router';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { App } from './App';
import { lazyPages } from './pages/lazyPages';

/** Opens the package at a path, as the host does. */
const open = async (path: string, onLogout?: () => Promise<void>) => {
  const actions: string[] = [];
  const store = createStore((state = null, { type }) => {
    if (type.startsWith('auth:')) actions.push(type);
    return state;
  });
  const history = createHistory({ initialEntries: [path] });
  await render(
    <Provider store={store}>
      <Router history={history}>
        <App country="IT" onLogout={onLogout} />
      </Router>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(100));
  return { actions, getPath: () => history.location.pathname };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['a guest', '/authentication/login', '/authentication/login', () => undefined],
  ['a guest', '/authentication/logout', '/onboarding/crossroad', () => undefined],
  ['a user', '/authentication/login', '/dashboard', storeLogin],
  ['a user', '/authentication/login?application_context=native', '/authentication/login', storeLogin],
  ['a user', '/authentication/authorization', '/authentication/authorization', storeLogin],
])('%s who opens %s comes to %s', async (_, path, end, arrange) => {
  arrange();
  const { actions, getPath } = await open(path);
  expect(getPath()).toBe(end);
  expect(actions).toEqual([]);
});

it('loads the open page in both looks, then the one that mostly follows', async () => {
  const log: string[] = [];
  const { magicLink, magicLinkRequested } = lazyPages;
  for (const [name, page] of Object.entries({ magicLink, magicLinkRequested })) {
    for (const look of [page.classic, page.rebranded]) {
      jest.spyOn(look, 'preload').mockImplementation(async () => {
        log.push(name);
        return { default: () => null };
      });
    }
  }
  await open('/authentication/magic-link');
  expect(log).toEqual(['magicLink', 'magicLink', 'magicLinkRequested', 'magicLinkRequested']);
  jest.restoreAllMocks();
});

it('logs out when the host has used the token for the last time', async () => {
  storeLogin();
  const onLogout = jest.fn(async () => {
    expect(readStored()).toHaveProperty('auth');
    throw new Error('The device cannot be unregistered.');
  });
  const { actions, getPath } = await open('/authentication/logout', onLogout);
  expect(onLogout).toHaveBeenCalledTimes(1);
  expect(readStored()).toEqual({ 'authentication-version': '2' });
  expect(actions).toEqual(['auth:LOGOUT']);
  expect(getPath()).toBe('/authentication/login');
});

it('logs out whom no token can be had for, and does not wait for ever for the host', async () => {
  storeLogin({ 'authentication-claims': undefined });
  const { getPath } = await open('/authentication/logout', () => new Promise(() => undefined));
  expect(screen.getByLabelText('Caricamento')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(9_000));
  expect(readStored()).toHaveProperty('auth');
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(readStored()).not.toHaveProperty('auth');
  expect(getPath()).toBe('/authentication/login');
});
