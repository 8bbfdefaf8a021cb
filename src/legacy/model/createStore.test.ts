/*
 * Runs actions through real stores, from `dispatch` through the middlewares to the slices and back
 * to the caller's promise, with crash reporting mocked. What is checked is the state left behind,
 * how the promise ends and what was reported. One test leaves the store's own chain aside and
 * wires `errorMiddleware` to a `next` that throws, to count how often it dispatches.
 */
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { createStore } from './createStore';
import { createThunk } from './createThunk';
import type { StoreApi } from './Dispatch';
import { entitiesSelector } from './entitiesSelector';
import { errorMiddleware } from './errorMiddleware';
import { getOptimisticActions } from './getOptimisticActions';
import { entity } from './normalize';
import { AUTH_LOGOUT, GRANT_REVOKED } from './sessionActions';
import { setDeepLink } from './slices/deepLink';

jest.mock('@/services/crash-reporting/captureSentryException');
const reported = jest.mocked(captureSentryException);

const create = (options = {}) => createStore({ appName: 'Test', ...options });

/** A payload that the slice can't read makes its reducer throw. */
const broken = { type: 'DOCUMENT_TITLE_SET' };

// The mock is shared by all tests here, so without this the exact counts below would include
// reports from earlier tests.
afterEach(() => reported.mockClear());

it('has changed the state when dispatch returns, and gives a promise of nothing', async () => {
  const store = create();
  const result = store.dispatch(setDeepLink('tarvelino://a'));
  // Read before `result` is awaited, because the state has to change synchronously even though the
  // answer is a promise.
  expect(store.getState().get('deepLink')).toBe('tarvelino://a');
  expect(await result).toBeUndefined();
});

it('gives back the same state for an action that no slice handles', async () => {
  const store = create();
  const state = store.getState();
  await store.dispatch({ type: 'UNKNOWN' });
  // `toBe` compares identity, so a new map with equal content would fail here.
  expect(store.getState()).toBe(state);
});

describe('an operation', () => {
  const getActions = (store: ReturnType<typeof create>) => store.getState().get('actions').toJS();

  it('is listed once for each run, until its end', async () => {
    const store = create();
    // Each run leaves its own `resolve` here, which lets the test end the first run while the
    // second still waits.
    const ends: Array<(value: string) => void> = [];
    const wait = createThunk(() => () => new Promise<string>((resolve) => ends.push(resolve)));
    const getCounters = wait({ name: 'COUNTERS_GOT', observable: true });

    const first = store.dispatch(getCounters());
    const second = store.dispatch(getCounters());
    // Lets the pending promise callbacks run, so that both thunks have started and filled `ends`
    // before it is read.
    await new Promise(setImmediate);
    expect(getActions(store)).toEqual(['COUNTERS_GOT', 'COUNTERS_GOT']);

    ends[0]?.('done');
    expect(await first).toBe('done');
    // Both runs have the same name, so the end of one must take off one entry and not both: two,
    // then one, then none.
    expect(getActions(store)).toEqual(['COUNTERS_GOT']);
    ends[1]?.('done');
    await second;
    expect(getActions(store)).toEqual([]);
  });

  it('that fails is reported, taken off the list and fails for its caller', async () => {
    const store = create();
    const error = new Error('no');
    const fail = createThunk((_id: string) => async () => {
      throw error;
    })({ name: 'FAILED', observable: true });

    // The caller gets the very error that was thrown, not a wrapped one.
    await expect(store.dispatch(fail('1'))).rejects.toBe(error);
    expect(getActions(store)).toEqual([]);
    expect(reported).toHaveBeenCalledTimes(1);
    expect(reported.mock.lastCall?.[0]).toMatchObject({
      error,
      options: { extra: { action: 'FAILED' }, fingerprint: ['actions', 'FAILED'] },
    });
  });
});

it('shows reducers the normalized entities only', async () => {
  const store = create();
  const NORMALIZE_ENTITIES = { meta: { schema: [entity('reviews')] as const }, payload: [{ id: 1 }] };
  const { data } = await store.dispatch({ NORMALIZE_ENTITIES });
  expect(data).toEqual({ entities: { reviews: { 1: { id: 1 } } }, result: [1] });

  const request = (value: object) => store.dispatch({ NORMALIZE_ENTITIES: value } as never);
  // This request lacks the schema too, so the message also shows that the payload is checked
  // first. The empty list in the next one counts as data and gets as far as the schema check.
  await expect(request({ meta: {} })).rejects.toThrow('No data to normalize.');
  await expect(request({ payload: [] })).rejects.toThrow('No schema attached to the action.');
});

describe('a reducer that fails', () => {
  it('raises the fatal error and fails for the caller', async () => {
    const store = create();
    await expect(store.dispatch(broken)).rejects.toThrow(TypeError);
    // The state still takes the fatal error after a reducer has thrown, although the caller's
    // promise is rejected.
    expect(store.getState().getIn(['errors', 'app'])).toBe('fatal');
    expect(reported.mock.lastCall?.[0].options).toMatchObject({
      extra: { action: broken },
      fingerprint: ['store', broken.type],
    });
  });

  it('on every action is reported twice and no more', async () => {
    const error = new Error('always');
    const { getState } = create();
    // `dispatch` and `send` call each other: what the middleware dispatches on a failure comes
    // back through `send` and fails again. The two calls are `ANY` and that one action; a
    // middleware that answered the second failure with another dispatch would never end.
    const dispatch = jest.fn((action: unknown): unknown => send(action));
    const send = errorMiddleware({ dispatch: async (action: unknown) => dispatch(action), getState } as StoreApi)(
      () => {
        throw error;
      },
    );
    expect(() => dispatch({ type: 'ANY' })).toThrow(error);
    expect(dispatch).toHaveBeenCalledTimes(2);
    expect(reported).toHaveBeenCalledTimes(2);
  });
});

describe('the end of a session', () => {
  const initialState = {
    counters: { merchantRequestsUnread: 3 },
    entities: { me: { id: '1' } },
    onboarding: false,
    role: 'MERCHANT',
  };
  const read = ({ getState }: ReturnType<typeof create>) => ({
    counters: getState().getIn(['counters', 'merchantRequestsUnread']),
    granted: getState().get('granted'),
    me: entitiesSelector(getState()).get('me')?.toJS(),
    onboarding: getState().get('onboarding'),
    role: getState().get('role'),
  });
  // Spread first in the rows below, so that each row names only what differs from a full reset.
  const emptied = { counters: 0, granted: false, me: undefined, role: '' };

  // A revoked grant keeps the role and the onboarding flag, while a logout clears the role and
  // turns onboarding on. With `reset` false the 3 unread requests and `me` survive the logout, but
  // `granted` and the role are still cleared.
  it.each([
    [GRANT_REVOKED, true, { ...emptied, onboarding: false, role: 'MERCHANT' }],
    [AUTH_LOGOUT, true, { ...emptied, onboarding: true }],
    [AUTH_LOGOUT, false, { ...emptied, counters: 3, me: { id: '1' }, onboarding: true }],
  ])('%s, with reset %s', async (type, reset, expected) => {
    const store = create({ initialState, reset });
    await store.dispatch({ type });
    expect(read(store)).toEqual(expected);
  });

  it('forgets the optimistic changes', async () => {
    const store = create({ initialState });
    const action = { payload: { updates: { name: 'Anna' } }, type: 'ME_UPDATED_OPTIMISTIC' };
    const { begin, revert } = getOptimisticActions({ action });
    await store.dispatch(begin);
    expect(read(store).me).toEqual({ id: '1', name: 'Anna' });
    await store.dispatch({ type: AUTH_LOGOUT });
    // The revert arrives after the logout, as when a call fails late. Were the history from before
    // the logout still held, undoing the change would bring `me` back.
    await store.dispatch(revert);
    expect(read(store).me).toBeUndefined();
  });
});
