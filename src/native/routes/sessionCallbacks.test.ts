/*
 * Runs both session callbacks against a real store. For the login, logIn builds the query that the
 * page would have, lets a mocked getMe change the role halfway, and returns the consumer's and the
 * merchant's redirect path. For the logout, a server that never answers shows which steps don't
 * wait for it.
 */
import { waitFor } from '@testing-library/react-native';
import { http, httpFake } from '@/device/http/fake';
import { createStore } from '@/legacy/model/createStore';
import { createThunk } from '@/legacy/model/createThunk';
import { ME_GOT } from '@/legacy/model/slices/meActions';
import { ONBOARDING_SET } from '@/legacy/model/slices/onboarding';
import { ROLE_SET } from '@/legacy/model/slices/role';
import { getMe } from '@/legacy/model/thunks/me';
import { Map } from '@/services/collections/immutable';
import { btoa } from '@/services/primitives/text';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { afterLogin, beforeLogout } from './sessionCallbacks';

jest.mock('@/legacy/model/thunks/me', () => ({ getMe: jest.fn() }));

const setRole = (role: string) => ({ type: ROLE_SET, payload: { role } });

type Login = { former?: string; onboarding?: boolean; path: string; role: string };

/** A login that was asked for `path` and turns out to be that of a user in `role`. */
const logIn = async ({ former, onboarding = true, path, role }: Login) => {
  const store = createStore({ appName: 'test' });
  if (former) store.dispatch({ type: ME_GOT, payload: Map({ name: former }) });
  store.dispatch(setRole('CUSTOMER'));
  // Together with the role CUSTOMER set above, this decides the tree before the login: guest if
  // true, consumer if false.
  store.dispatch({ type: ONBOARDING_SET, payload: onboarding });
  // Stands in for loading the user: the role changes only when afterLogin dispatches getMe, which
  // is after it has noted the tree before.
  const thunk = createThunk(() => () => store.dispatch(setRole(role)))();
  jest.mocked(getMe).mockImplementation(thunk as unknown as typeof getMe);
  // The path is encoded the way getWantedPath decodes it: base64 inside JSON inside a query
  // parameter.
  const state = JSON.stringify({ application_context: 'native', final_redirect_uri: btoa(path) });
  await afterLogin(store, `?code=c&state=${encodeURIComponent(state)}`);
  const { consumerRedirectPath, merchantRedirectPath } = store.getState().toObject();
  return [consumerRedirectPath, merchantRedirectPath];
};

it('leaves the wanted path to the tree that comes, where the login takes down its own', async () => {
  const path = '/dashboard/settings?a=è&b=1';
  expect(await logIn({ path, role: 'CUSTOMER' })).toEqual([path, null]);
  expect(await logIn({ path, role: 'MERCHANT' })).toEqual([null, path]);
  expect(await logIn({ onboarding: false, path, role: 'MERCHANT' })).toEqual([null, path]);
  // The tree is consumer before and after, so afterLogin returns early and stores no path.
  expect(await logIn({ onboarding: false, path, role: 'CUSTOMER' })).toEqual([null, null]);
  expect(await logIn({ former: 'Carla', onboarding: false, path, role: 'CUSTOMER' })).toEqual([path, null]);
});

// Onboarding is true by default, so the tree does change here and the nulls come from the check of
// the path. The second address starts with two slashes, which would name another host; the fourth
// ends in a broken percent sequence.
it.each(['https://evil.example/', '//evil.example/', '/authentication/logout', '/%E0%A4%A', ''])(
  'opens nothing for "%s"',
  async (path) => {
    expect(await logIn({ path, role: 'CUSTOMER' })).toEqual([null, null]);
  },
);

it('forgets the user at once, however long the server takes to forget the device', async () => {
  storeLogin({ role: 'MERCHANT' });
  httpFake.answer = () => new Promise(() => undefined);
  // Not awaited, since beforeLogout ends by waiting for the unregistration, which never settles
  // here.
  beforeLogout(createStore({ appName: 'test', initialState: { config: { i18n: { country: 'IT' } } } }));
  await waitFor(() => expect(http.send).toHaveBeenCalled());
  await waitFor(() => expect(readStored()).not.toHaveProperty('role'));
});
