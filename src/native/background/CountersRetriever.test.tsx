/*
 * Checks when CountersRetriever asks the server, by counting the requests that reach the fake HTTP
 * layer while fake time advances. Operations are imitated by dispatching their start and end,
 * since the component looks only at whether a watched one is pending. The last case leaves the
 * component out and runs the getCounters thunk against a logout.
 */
import { act, render } from '@testing-library/react-native';
import { http, httpFake } from '@/device/http/fake';
import { createStore } from '@/legacy/model/createStore';
import { AUTH_LOGOUT } from '@/legacy/model/sessionActions';
import { thunkActionEnded, thunkActionStarted } from '@/legacy/model/slices/actions';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { getCounters } from '@/legacy/shell/background/getCounters';
import { storeLogin } from '@/testing/storedLogin';
import { CountersRetriever } from './CountersRetriever';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous variant also lets promises settle between timers, and act applies the state
 * updates that result.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const queries = () => http.send.mock.calls.filter(([{ url }]) => url.endsWith('/api/v1/users/self/counters')).length;

const createTestStore = () => {
  storeLogin();
  httpFake.answer = () => ({ body: { customerRequestsUnverifiedPhone: 3 } });
  return createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
};

const open = async () => {
  const store = createTestStore();
  const view = await render(
    <StoreProvider store={store}>
      <CountersRetriever />
    </StoreProvider>,
  );
  const start = (name: string) => act(() => store.dispatch(thunkActionStarted(name)));
  const end = (name: string) => act(() => store.dispatch(thunkActionEnded(name)));
  return { end, start, view };
};

it('asks at once, and again after the last of several operations', async () => {
  const { end, start } = await open();
  await pass(5000);
  expect(queries()).toBe(1);

  // The first end finds no timer and asks at once, which makes 2. The next two fall within 5000 ms
  // of the call before, so they only mark a repeat and restart the wait.
  for (const expected of [2, 2, 2]) {
    await start('MESSAGE_READ');
    await end('MESSAGE_READ');
    await pass(1000);
    expect(queries()).toBe(expected);
  }
  // 1000 ms have passed since the last end, so this reaches 4999, and the next millisecond
  // completes the wait and sends the third query. That one starts no new timer, hence the quiet
  // minute after it.
  await pass(3999);
  expect(queries()).toBe(2);
  await pass(1);
  expect(queries()).toBe(3);
  await pass(60_000);
  expect(queries()).toBe(3);
});

it('waits while any watched operation runs, and for no others', async () => {
  const { end, start } = await open();
  await pass(5000);
  await start('MESSAGE_READ');
  await start('MERCHANT_REQUEST_READ');
  await end('MESSAGE_READ');
  await start('ME_GOT');
  await end('ME_GOT');
  // One watched operation is still running, so the selector has stayed true and its fall, which
  // triggers a query, hasn't come. ME_GOT isn't on the list and changes nothing.
  await pass(5000);
  expect(queries()).toBe(1);
  await end('MERCHANT_REQUEST_READ');
  await pass(0);
  expect(queries()).toBe(2);
});

it('asks nothing more after it has gone', async () => {
  const { end, start, view } = await open();
  await start('MESSAGE_READ');
  await end('MESSAGE_READ');
  // The end above came within the first wait and left a repeat due; unmounting clears its timer.
  await view.unmount();
  await pass(60_000);
  expect(queries()).toBe(1);
});

it('leaves no counters of somebody who has logged out meanwhile', async () => {
  const { dispatch, getState } = createTestStore();
  const before = getState().get('counters');
  // Logs out while the request is under way, so the answer arrives for a session that is over.
  httpFake.answer = async () => {
    await dispatch({ type: AUTH_LOGOUT });
    return { body: { customerRequestsUnverifiedPhone: 3 } };
  };
  expect(await dispatch(getCounters())).toEqual({ ok: false });
  expect(getState().get('counters')).toBe(before);
});
