/*
 * Runs `openLink` against a real legacy store, with a faked autologin frame, login and document
 * store, and looks at the state that is left. The tests hold back the frame's answer or a write to
 * storage, so that two links overlap in a known order. The turn counter, the running login and the
 * queue of role changes belong to the modules and outlive a test, so a test that begins a login
 * also has to end it.
 */
import { waitFor } from '@testing-library/react-native';
import { documentStore } from '@/device/document-store/fake';
import { getApiEndpoint } from '@/legacy/api/apiEndpoints';
import { login } from '@/legacy/api/login';
import { createStore, type LegacyStore } from '@/legacy/model/createStore';
import { createThunk } from '@/legacy/model/createThunk';
import { AUTH_LOGGED_IN, GRANT_REVOKED } from '@/legacy/model/sessionActions';
import { setInitialURL } from '@/legacy/model/slices/initialURL';
import { ME_GOT } from '@/legacy/model/slices/meActions';
import { ROLE_SET } from '@/legacy/model/slices/role';
import { left, right } from '@/services/codecs/either';
import { List, Map } from '@/services/collections/immutable';
import type { Authorize } from './handleLogin';
import { openLink } from './openLink';

jest.mock('@/legacy/api/login', () => ({ login: jest.fn() }));
jest.mock('@/services/crash-reporting/captureSentryException');

const me = Map({ roles: List(['CUSTOMER', 'MERCHANT']) });
/**
 * Stands in for the real login: it marks the user as logged in and supplies the profile. Without
 * the profile `openLink` would leave the role alone.
 */
const logIn = createThunk((_: unknown) => async ({ dispatch }) => {
  await dispatch({ type: AUTH_LOGGED_IN });
  await dispatch({ type: ME_GOT, payload: me });
})();

/** An authorization that waits until it is ended. */
const createFrame = () => {
  // Authorizations that still wait, oldest first. Each call of `end` settles one of them, and does
  // nothing if none is waiting.
  const ends: Array<(isGood: boolean) => void> = [];
  const authorize = jest.fn<ReturnType<Authorize>, [string]>(
    () =>
      new Promise((resolve) => {
        ends.push((isGood) =>
          resolve(
            isGood
              ? right({ code: 'c', idToken: 'i', responseType: 'id_token code', state: {} })
              : left({ error: 'e', state: {} }),
          ),
        );
      }),
  );
  return { authorize, end: (isGood = true) => ends.shift()?.(isGood) };
};

/**
 * The revoked grant makes the user a guest. The country is the one for which `receive` builds its
 * addresses, so that they are recognized as the app's own.
 */
const openAsGuest = (): LegacyStore => {
  const store = createStore({ appName: 'test', initialState: { config: { i18n: { country: 'IT' } } } });
  store.dispatch({ type: GRANT_REVOKED });
  return store;
};

const receive = (store: LegacyStore, authorize: Authorize, path: string) => {
  const url = `${getApiEndpoint('IT')}${path}`;
  // Has to come before `openLink`, which compares the recorded address with its own to find out
  // whether it was overtaken.
  store.dispatch(setInitialURL(url));
  return openLink({ authorize, store, url });
};

/**
 * The four slices that opening a link can change.
 */
const outcome = (store: LegacyStore) => {
  const { deepLink, initialURL, onboarding, role } = store.getState().toObject();
  return { deepLink, initialURL, onboarding, role };
};

// The mock is shared by all tests, and some of them count its calls.
beforeEach(() => {
  jest
    .mocked(login)
    .mockClear()
    .mockImplementation(logIn as unknown as typeof login);
});

it('logs in with the token of a link, and opens it in the role that it is for', async () => {
  const store = openAsGuest();
  const { authorize, end } = createFrame();
  const first = receive(store, authorize, '/dashboard/merchant/inbox?altk=k');
  // The same token joins the login that is already running, so the frame and the login are used
  // once for both calls.
  const again = receive(store, authorize, '/dashboard/merchant/inbox?altk=k');
  // Works without waiting, since `openLink` reaches `authorize` before its first pause.
  end();
  await Promise.all([first, again]);
  expect(authorize).toHaveBeenCalledTimes(1);
  expect(login).toHaveBeenCalledTimes(1);
  expect(outcome(store)).toEqual({
    deepLink: '/dashboard/merchant/inbox?altk=k',
    initialURL: '',
    onboarding: false,
    role: 'MERCHANT',
  });
});

it('leaves a guest whose token is refused at the login page', async () => {
  const store = openAsGuest();
  const { authorize, end } = createFrame();
  const opening = receive(store, authorize, '/dashboard/settings?altk=k');
  // A refused token dispatches no login, so the user is still a guest when the path is worked out.
  // Nothing newer came in, hence the result is true.
  end(false);
  expect(await opening).toBe(true);
  expect(login).not.toHaveBeenCalled();
  expect(outcome(store)).toMatchObject({
    deepLink: '/authentication/login?redirect_uri=/dashboard/settings?altk=k',
    onboarding: true,
  });
});

it('lets the latest link decide, once the login of the one before has ended', async () => {
  const store = openAsGuest();
  const { authorize, end } = createFrame();
  const first = receive(store, authorize, '/dashboard/customer/requests?altk=k');
  // This link has no token, yet it waits for the running login. It then opens as a logged-in
  // user's link, while the first finds a higher turn and gives up.
  const last = receive(store, authorize, '/dashboard/settings');
  end();
  expect(await Promise.all([first, last])).toEqual([false, true]);
  expect(outcome(store)).toMatchObject({ deepLink: '/dashboard/settings', initialURL: '', onboarding: false });
});

it('lets the latest link decide, even if the role of the one before takes longer to be stored', async () => {
  const store = openAsGuest();
  store.dispatch({ type: AUTH_LOGGED_IN });
  store.dispatch({ type: ME_GOT, payload: me });
  store.dispatch({ type: ROLE_SET, payload: { role: 'CUSTOMER' } });
  const { authorize } = createFrame();
  let finishStoring: () => void = () => undefined;
  // Holds back just the next write, which is the one for the first link's role.
  documentStore.setItem.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        finishStoring = resolve;
      }),
  );
  const first = receive(store, authorize, '/dashboard/merchant/inbox');
  // Were the second link received earlier, the first would give up before it touched the role, and
  // the two role changes would not overlap.
  await waitFor(() => expect(documentStore.setItem).toHaveBeenCalled());
  const last = receive(store, authorize, '/dashboard/customer/requests');
  // Lets the waiting promises run, so that the second role change is queued behind the first
  // before the write ends.
  await new Promise(setImmediate);
  finishStoring();
  expect(await Promise.all([first, last])).toEqual([false, true]);
  // The second change runs after the first and compares with the role that it left, so CUSTOMER
  // wins.
  expect(outcome(store)).toMatchObject({ deepLink: '/dashboard/customer/requests', role: 'CUSTOMER' });
});

it('isn’t overtaken by the answer of a login, which opens no screen', async () => {
  const store = openAsGuest();
  const { authorize, end } = createFrame();
  const opening = receive(store, authorize, '/dashboard/settings?altk=k');
  // The recorded address now differs from the one being opened, but only an address that opens a
  // screen counts as newer.
  store.dispatch(setInitialURL('tarvelino://authentication?code=c'));
  end();
  expect(await opening).toBe(true);
});

it('opens the link even if the role can’t be stored', async () => {
  const store = openAsGuest();
  store.dispatch({ type: AUTH_LOGGED_IN });
  store.dispatch({ type: ME_GOT, payload: me });
  store.dispatch({ type: ROLE_SET, payload: { role: 'CUSTOMER' } });
  // Rejects every write, not just the next. The queue swallows the failure, and the path is set
  // all the same.
  documentStore.setItem.mockRejectedValue(new Error('The disk is full.'));
  expect(await receive(store, createFrame().authorize, '/dashboard/merchant/inbox')).toBe(true);
  expect(outcome(store)).toMatchObject({ deepLink: '/dashboard/merchant/inbox', initialURL: '' });
});
