/*
 * Counts the heartbeat requests while role and user change in a real store and fake time advances.
 * Heartbeat needs a known user who isn't impersonated and the merchant role, so each case first
 * sets these up and then changes one thing. The thunk and the store are the app's own; only HTTP
 * and the clock are replaced.
 */
import { act, render } from '@testing-library/react-native';
import { http } from '@/device/http/fake';
import { createStore } from '@/legacy/model/createStore';
import { AUTH_LOGOUT } from '@/legacy/model/sessionActions';
import { ME_GOT } from '@/legacy/model/slices/meActions';
import { ROLE_SET } from '@/legacy/model/slices/role';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { Map } from '@/services/collections/immutable';
import { storeLogin } from '@/testing/storedLogin';
import { Heartbeat } from './Heartbeat';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const minute = 60_000;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const beats = () => http.send.mock.calls.filter(([{ url }]) => url.endsWith('/api/v1/presence/heartbeat')).length;

const gotMe = (fields = {}) => ({ type: ME_GOT, payload: Map({ email: 'a@b.example', ...fields }) });
const setRole = (role: string) => ({ type: ROLE_SET, payload: { role } });

const open = async () => {
  storeLogin();
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  await render(
    <StoreProvider store={store}>
      <Heartbeat />
    </StoreProvider>,
  );
  return (...actions: Array<{ type: string }>) =>
    act(async () => {
      // Dispatched one after the other within a single act, so a case can set the role and the
      // user in one step.
      for (const action of actions) await store.dispatch(action);
    });
};

it('beats every five minutes, at once when the merchant is known, and whatever else changes about them', async () => {
  const dispatch = await open();
  await dispatch(setRole('MERCHANT'));
  // The role alone isn't enough: without a user no interval starts, though ten minutes would have
  // room for two.
  await pass(10 * minute);
  expect(beats()).toBe(0);

  await dispatch(gotMe());
  await pass(4 * minute);
  expect(beats()).toBe(1);
  // The selector stays true, so the effect doesn't run again and the interval keeps its pace: the
  // second beat falls at 4 + 1 minutes.
  await dispatch(gotMe({ name: 'Marco' }));
  await pass(minute);
  expect(beats()).toBe(2);
});

it.each([
  ['the merchant turns to their customer side', setRole('CUSTOMER')],
  ['an operator acts as the merchant', gotMe({ impersonated: true })],
  ['the merchant logs out', { type: AUTH_LOGOUT }],
])('stops when %s', async (_, action) => {
  const dispatch = await open();
  await dispatch(setRole('MERCHANT'), gotMe());
  await dispatch(action);
  await pass(10 * minute);
  // The one beat is that of the start; a running interval would have added two.
  expect(beats()).toBe(1);
});
