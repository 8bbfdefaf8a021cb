/*
 * Runs both mutation hooks against a faked HTTP layer and compares when they load, what they keep
 * and in which order they call back. `prepare` queues the statuses and notes each callback in
 * `steps`. The store is shared by the whole file: the first test leaves it untouched, and the
 * second relies on `answered` still being "none" when it starts.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { httpFake } from '@/device/http/fake';
import { pipe } from '../codecs/either';
import { combineReducers } from '../primitives/combineReducers';
import { post, withBody } from './request';
import { restApiReducer } from './restApiReducer';
import { useMutation } from './useMutation';
import { useReduxMutation } from './useReduxMutation';

const rename = (name: string) => pipe(post, withBody({ name }))('https://api.example/name');

const answered = (state = 'none', { payload, type }: UnknownAction) => (type === 'NAMED' ? String(payload) : state);
const store = createStore(combineReducers({ answered, restApi: restApiReducer }));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/** Notes what happens, and answers with these statuses in turn. */
const prepare = (...statuses: number[]) => {
  // Each request takes the next status off the list, so a test must give as many as it sends
  // requests, in that order.
  httpFake.answer = () => ({ status: statuses.shift(), body: 'done' });
  const steps: string[] = [];
  return {
    steps,
    callbacks: {
      onError: () => steps.push('error'),
      onSettled: () => steps.push('settled'),
      // Reads the store at the moment of the callback, so the note also tells whether the
      // updater's action came before or after `onSuccess`.
      onSuccess: () => steps.push(`success, stored ${store.getState().get('answered')}`),
    },
  };
};

test('a mutation loads from its trigger on and keeps its last error', async () => {
  const { callbacks, steps } = prepare(500, 200);
  const { result } = await renderHook(() => useMutation(rename, callbacks));
  const run = async () => {
    let task: (() => Promise<unknown>) | undefined;
    await act(async () => {
      task = result.current[1]('a');
    });
    // The task hasn't run yet; the trigger alone has set `loading`.
    expect(result.current[0].loading).toBe(true);
    await act(async () => task?.());
  };
  await run();
  expect(result.current[0]).toMatchObject({ data: null, error: { type: 'ResponseError' }, loading: false });
  await run();
  // A success writes `data` and leaves `error` alone, so the failure of the first run still stands
  // beside the answer of the second.
  expect(result.current[0]).toMatchObject({ data: 'done', error: { type: 'ResponseError' }, loading: false });
  expect(steps).toEqual(['error', 'settled', 'success, stored none', 'settled']);
});

test('a shared mutation shows in the store and brings its answer there', async () => {
  const { callbacks, steps } = prepare(200, 200, 500);
  const updater = (payload: string) => ({ type: 'NAMED', payload });
  const settings = { mutationUuid: 'NAMED:1', mutator: rename, updater, ...callbacks };
  const { result } = await renderHook(() => useReduxMutation(settings), { wrapper });
  const task = result.current[1]('a');
  // Unlike in `useMutation`, the trigger changes nothing by itself; the action is entered when the
  // task runs.
  expect(store.getState().getIn(['restApi', 'actions'])).toHaveProperty('size', 0);
  let running: Promise<unknown> | undefined;
  await act(async () => {
    running = task();
    // The start is dispatched before the task first awaits, so it can be seen right after the
    // call.
    expect(store.getState().getIn(['restApi', 'actions', 0])).toBe('NAMED:1');
  });
  expect(await running).toMatchObject({ right: { data: 'done' } });
  expect(store.getState().get('answered')).toBe('done');

  await act(async () => {
    // The task notes the session before it waits. The logout comes while the answer is on its way,
    // so the "done" for "b" isn't stored and the next user's value stays.
    const late = result.current[1]('b')();
    store.dispatch({ type: 'auth:LOGOUT' });
    store.dispatch({ type: 'NAMED', payload: 'by the next user' });
    await late;
  });
  expect(store.getState().get('answered')).toBe('by the next user');

  await act(async () => result.current[1]('c')());
  expect(result.current[0]).toMatchObject({ error: { type: 'ResponseError' }, loading: false });
  // The first note says "none" although "done" was stored in the end, because `onSuccess` runs
  // before the updater. The second shows that a logout holds back the updater but not the
  // callbacks.
  expect(steps).toEqual([
    'success, stored none',
    'settled',
    'success, stored by the next user',
    'settled',
    'error',
    'settled',
  ]);
});
