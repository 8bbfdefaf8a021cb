/*
 * Tests how callers of `useResource` share requests, errors and stored records, with a server that
 * answers only on demand. `serve` queues the requests and `createApp` makes a fresh store that
 * records its actions, so a test can change a token, remove a caller or end a session while a
 * request is still waiting. An index passed to `server.answer` is the position in the order of
 * sending. `Name` reads the user, while `Member` reads one of two records that share an action id.
 */
import { createState } from '@sandbox/data/createState';
import { userRecord } from '@sandbox/views/userRecord';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import { http } from '@/device/http';
import { httpFake } from '@/device/http/fake';
import type { HttpRequest } from '@/device/http/types';
import { t } from '../codecs/t';
import { Map } from '../collections/immutable';
import { combineReducers } from '../primitives/combineReducers';
import { useNullableSelf, useSelf } from './accessors';
import { createFetcher } from './createFetcher';
import { RestApiLocalizationProvider } from './RestApiLocalizationProvider';
import { restApiReducer } from './restApiReducer';
import { type Fetcher, useResource } from './useResource';

const [user, otherUser] = createState().users.map((account) => userRecord(account));

/** A server that answers when the test says so. */
const serve = () => {
  // Entries are never removed, so an aborted or answered request keeps its index and its place in
  // `tokens()`.
  const waiting: { request: HttpRequest; answer: (answer: object) => void }[] = [];
  httpFake.answer = (request) => new Promise((answer) => waiting.push({ request, answer }));
  return {
    tokens: () => waiting.map(({ request }) => request.headers?.Authorization),
    // Runs inside `act`, so that the store and the components have taken in the answer before the
    // test goes on.
    answer: (index: number, answer: object) => act(async () => waiting[index]?.answer(answer)),
  };
};

type MemberRecord = { id: number; name: string };

const members = (state = Map<number, string>(), action: { type: string; payload?: unknown }) => {
  if (action.type !== 'MEMBER_GOT') return state;
  const { id, name } = action.payload as MemberRecord;
  return state.set(id, name);
};

/**
 * Made once, outside the components: the identity of a fetcher says what is fetched, and a new one
 * in each render would abort the request and send another each time.
 */
const memberFetchers = [1, 2].map((id) => createFetcher(`/members/${id}`, t.type({ id: t.number, name: t.string })));

/** All members are fetched under one action id. */
const member = (id: 1 | 2) => ({
  // This function is new in each render, which does no harm: `useResource` reads it through a ref
  // and doesn't start again because of it.
  actionCreator: (payload: MemberRecord) => ({ type: 'MEMBER_GOT', payload }),
  actionUuid: 'MEMBER_GOT',
  apiToken: '',
  endpoint: '/members/:id',
  fetcher: memberFetchers[id - 1] as Fetcher<MemberRecord>,
  selector: (state: AppState) => state.get('members').get(id),
});

const Member = ({ id }: { id: 1 | 2 }) => <Text>{useResource(member(id)).resource ?? 'loading'}</Text>;

const reducer = combineReducers({ members, restApi: restApiReducer });
type AppState = ReturnType<typeof reducer>;

const createApp = () => {
  const types: unknown[] = [];
  const recorder: Middleware = () => (next) => (action) => {
    // Noted before the reducer runs. The store's own initial action doesn't pass through the
    // middleware, so the list starts empty.
    types.push((action as { type: string }).type);
    return next(action);
  };
  const store = createStore(reducer, applyMiddleware(recorder));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <RestApiLocalizationProvider initialCountry="IT">{children}</RestApiLocalizationProvider>
    </Provider>
  );
  const send = (type: string) => act(async () => store.dispatch({ type }));
  return { send, store, types, wrapper };
};

const Name = ({ apiToken = 'token', onError }: { apiToken?: string; onError?: () => void }) => {
  const { error, self } = useNullableSelf({ apiToken, onError });
  // An error hides a stored name, so a test that finds the name also knows that there is no error.
  return <Text>{error?.message ?? self?.get('name') ?? 'loading'}</Text>;
};

test('callers share one request and its answer', async () => {
  const server = serve();
  const { types, wrapper } = createApp();
  await render(
    <>
      <Name />
      <Name />
      <Name />
    </>,
    { wrapper },
  );
  await server.answer(0, { body: user });
  expect(screen.getAllByText(String(user?.name))).toHaveLength(3);
  expect(http.send).toHaveBeenCalledTimes(1);
  expect(jest.mocked(http.send).mock.lastCall?.[0].url).toMatch(/^https:.*\/api\/v1\/users\/self$/);
  // Three callers, but one start, one stored record and one end: those who joined don't store the
  // answer again.
  expect(types).toEqual(['rest-api:ACTION_STARTED', 'rest-api:SELF_GOT', 'rest-api:ACTION_ENDED']);
});

test('a failure reaches every caller, keeps what is stored, and is not tried again by itself', async () => {
  const server = serve();
  const { store, wrapper } = createApp();
  const onError = jest.fn();
  const { result } = await renderHook(
    () => [useNullableSelf({ apiToken: 'a', onError }), useNullableSelf({ apiToken: 'a', onError })],
    { wrapper },
  );
  await server.answer(0, { body: user });
  // Both calls fall in the same turn, so the second joins the request of the first. The promises
  // aren't returned, since they settle only with the answer given below.
  await act(async () => {
    for (const { refresh } of result.current) refresh();
  });
  await server.answer(1, { status: 500 });
  expect(result.current.map(({ error }) => error?.message)).toEqual(
    Array(2).fill('Request responded with status code 500'),
  );
  expect(onError.mock.calls).toEqual(
    Array(2).fill([
      { endpoint: '/api/v1/users/self', error: expect.objectContaining({ type: 'ResponseError' }), method: 'GET' },
    ]),
  );
  // The user from the first answer outlives the failed refresh.
  expect(store.getState().getIn(['restApi', 'self', 'uuid'])).toBe(user?.uuid);
  expect(http.send).toHaveBeenCalledTimes(2);
});

test('a success clears the error of an earlier failure, for who asked as for who joined', async () => {
  const server = serve();
  const { wrapper } = createApp();
  const { result } = await renderHook(
    () => [
      useResource({ ...member(1), shouldFetch: ({ resource }) => resource === undefined }),
      useResource(member(1)),
    ],
    { wrapper },
  );
  const errors = () => result.current.map(({ error }) => error?.message);
  await server.answer(0, { status: 500 });
  expect(errors()).toEqual(Array(2).fill('Request responded with status code 500'));
  // Joins the request that the first caller has already sent again, which is why two requests are
  // enough. `void` keeps `act` from waiting for an answer that comes only on the next line.
  await act(async () => void result.current[1]?.refresh());
  await server.answer(1, { body: { id: 1, name: 'Anna' } });
  expect(errors()).toEqual([undefined, undefined]);
  expect(http.send).toHaveBeenCalledTimes(2);
});

test('a token renewed on the way sends the request anew', async () => {
  const server = serve();
  const { wrapper } = createApp();
  await render(<Name apiToken="old" />, { wrapper });
  // The token is a dependency of the fetch, so the new one aborts the running request and starts
  // another. Request 0 is never answered; the name has to come from request 1.
  await screen.rerender(<Name apiToken="new" />);
  expect(server.tokens()).toEqual(['Bearer old', 'Bearer new']);
  await server.answer(1, { body: user });
  expect(screen.getByText(String(user?.name))).toBeTruthy();
});

test('who waits for the request of a caller that leaves sends its own', async () => {
  const server = serve();
  const { wrapper } = createApp();
  // The key keeps this component alive when its sibling goes. Without it React would match by
  // position and reuse the first one, and no waiting caller would be left to test.
  const stays = <Name key="stays" apiToken="mine" />;
  await render(<View>{[<Name key="leaves" />, stays]}</View>, { wrapper });
  await screen.rerender(<View>{[stays]}</View>);
  // "mine" is sent only after the first caller has left; until then its owner took part in the
  // request with "token".
  expect(server.tokens()).toEqual(['Bearer token', 'Bearer mine']);
  await server.answer(1, { body: user });
  expect(screen.getByText(String(user?.name))).toBeTruthy();
});

test('who waits for another record under the same id then asks for its own', async () => {
  const server = serve();
  const { wrapper } = createApp();
  await render(
    <>
      <Member id={1} />
      <Member id={2} />
    </>,
    { wrapper },
  );
  // Member 2 has joined this request, but its selector still finds nothing under id 2. A joined
  // success doesn't count as an answer of its own, so it asks again, this time with its own
  // fetcher.
  await server.answer(0, { body: { id: 1, name: 'Anna' } });
  expect(screen.getByText('Anna')).toBeTruthy();
  await server.answer(1, { body: { id: 2, name: 'Bice' } });
  expect(screen.getByText('Bice')).toBeTruthy();
  expect(http.send).toHaveBeenCalledTimes(2);
});

test.each(['auth:LOGOUT', 'GRANT_REVOKED'])(
  '%s forgets the user, also one whose record is still on its way',
  async (end) => {
    const server = serve();
    const { send, store, wrapper } = createApp();
    await render(<Name />, { wrapper });
    await send(end);
    // This answer belongs to the session that has just ended, so it must not reach the store.
    await server.answer(0, { body: user });
    expect(store.getState().getIn(['restApi', 'self'])).toBeNull();

    // `Name` is still mounted and still lacks a user, so it has sent a second request, which the
    // next user's record answers.
    await server.answer(1, { body: otherUser });
    expect(screen.getByText(String(otherUser?.name))).toBeTruthy();
    // Unmounted before the session ends again, since `Name` would otherwise ask for a user once
    // more.
    await screen.unmount();
    await send(end);
    // React reports an error thrown while rendering to the console; here the error is expected.
    const silence = jest.spyOn(console, 'error').mockImplementation();
    await expect(renderHook(useSelf, { wrapper })).rejects.toThrow('use useNullableSelf instead');
    silence.mockRestore();
  },
);
