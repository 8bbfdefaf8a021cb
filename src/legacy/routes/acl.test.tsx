/*
 * Checks the role table by itself, then both wrappers against a real store and an in-memory
 * router. The second test renders once as a merchant and afterwards changes only the store, so
 * each later expectation rests on the dispatches before it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createStore } from '../model/createStore';
import { GRANT_REVOKED } from '../model/sessionActions';
import { ROLE_SET } from '../model/slices/role';
import { StoreProvider } from '../model/storeBindings';
import { AclAuthHoC } from './AclAuthHoC';
import { AclRoleHoC } from './AclRoleHoC';
import { acl, hasAccess } from './acl';
import { getPath } from './getPath';
import { MemoryRouter, Route } from './router';

test('some settings are for merchants alone', () => {
  const keys = Object.keys(acl);
  // Pins the size of the table: restricting another screen, or opening one, fails here until the
  // number is changed.
  expect(keys).toHaveLength(10);
  expect(keys.filter((key) => hasAccess('MERCHANT', key))).toEqual(keys);
  for (const role of ['', 'CUSTOMER', 'BACKOFFICE_OPERATOR'] as const) {
    // The empty role is treated like one that no entry lists: refused for all ten keys, yet
    // admitted to a key outside the table.
    expect(keys.filter((key) => hasAccess(role, key))).toEqual([]);
    expect(hasAccess(role, 'DASHBOARD.SETTINGS.ACCOUNT.PASSWORD')).toBe(true);
  }
});

const Company = AclRoleHoC(({ name }: { name: string }) => <Text>{name}</Text>)(
  'DASHBOARD.SETTINGS.PROFILE.COMPANY',
  'DASHBOARD.SETTINGS',
);
const Requests = AclAuthHoC({ Private: () => <Text>my requests</Text>, Public: () => <Text>log in</Text> });

test('the screen follows the role and the grant in the store', async () => {
  const store = createStore({ appName: 'test' });
  await store.dispatch({ type: ROLE_SET, payload: { role: 'MERCHANT' } });
  await render(
    <StoreProvider store={store}>
      <MemoryRouter initialEntries={[getPath('DASHBOARD.SETTINGS.PROFILE.COMPANY')]}>
        <Requests />
        <Route path={getPath('DASHBOARD.SETTINGS.PROFILE.COMPANY')}>
          <Company name="Rossi" />
        </Route>
        <Route exact path={getPath('DASHBOARD.SETTINGS')}>
          <Text>settings</Text>
        </Route>
      </MemoryRouter>
    </StoreProvider>,
  );
  expect(screen.getByText('Rossi')).toBeTruthy();
  expect(screen.getByText('my requests')).toBeTruthy();
  // `AclRole` now renders the redirect to '/dashboard/settings'. That route is `exact` because its
  // path also begins the company screen's path, and would otherwise have matched there too.
  await act(() => store.dispatch({ type: ROLE_SET, payload: { role: 'CUSTOMER' } }));
  expect(screen.getByText('settings')).toBeTruthy();
  // `Requests` stands outside the routes, so the redirect above leaves it mounted and only the
  // grant switches its screen.
  await act(() => store.dispatch({ type: GRANT_REVOKED }));
  expect(screen.getByText('log in')).toBeTruthy();
});
