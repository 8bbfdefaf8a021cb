/*
 * Sends API actions through a store with a faked HTTP layer and checks the request, the answer and
 * what becomes of the session. Before each test a login is stored and the mock of the crash
 * reports is reset. `httpFake.answer` plays the server; several tests use it to change the login
 * or the user while a call is under way, which is where the order of the middleware's steps
 * matters.
 */
import { http, httpFake } from '@/device/http/fake';
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { storeTokens } from '@/services/session/tokenStore';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { createStore } from '../model/createStore';
import { AUTH_LOGOUT } from '../model/sessionActions';
import type { ApiAction } from './ApiAction';

jest.mock('@/services/crash-reporting/captureSentryException');

/**
 * `granted` and `onboarding` start opposite to what the end of a session makes of them, so a test
 * can see both flip.
 */
const open = (country = 'IT') =>
  createStore({
    appName: 'Test',
    initialState: { config: { i18n: { country } }, entities: { me: { wallet: {} } }, granted: true, onboarding: false },
  });

/**
 * Checks only the length and the characters: 36 hex digits or hyphens.
 */
const uuid = /^[\da-f-]{36}$/;
const counters = { route: { domain: 'counters', name: 'QUERY' } } as const;
const cardOf = (cardId: string) => ({ route: { domain: 'cards', name: 'UPDATE', params: { cardId } } }) as const;

const call = (API: ApiAction['API']) => open().dispatch({ API });

beforeEach(() => {
  storeLogin();
  jest.mocked(captureSentryException).mockReset();
});

it('says who calls and from where, whatever the caller sets', async () => {
  // Trimming reaches strings inside arrays and leaves numbers alone. The outer spaces go, and the
  // run of blank lines between the words shrinks to a single empty line.
  const body = { message: '  Ciao \n\n \n a tutti ', tags: [' x '], size: 1 };
  // Only `Accept` may come from the caller. The two forged values must lose against the ones that
  // the middleware sets.
  const headers = { Accept: 'text/html', 'X-Tarvelino-Client-Fingerprint': 'forged', Authorization: 'forged' };
  // The slash in the id has to arrive as `%2F`; unencoded, it would split the id into two path
  // segments.
  await call({ body, headers, ...cardOf('1/2') });
  expect(http.send).toHaveBeenCalledWith({
    body: JSON.stringify({ message: 'Ciao\n\na tutti', tags: ['x'], size: 1 }),
    cache: 'no-store',
    credentials: 'same-origin',
    headers: {
      Accept: 'text/html',
      Authorization: 'Bearer access-1',
      'Content-Type': 'application/json',
      'X-Tarvelino-Application-Platform': 'android',
      'X-Tarvelino-Application-Version': 'v3.30.0',
      'X-Tarvelino-Client-Fingerprint': expect.stringMatching(uuid),
      'X-Tarvelino-Client-Session-ID': expect.stringMatching(uuid),
    },
    method: 'PATCH',
    url: 'https://www.dev.tarvelino.it/api/v1/users/self/cards/1%2F2',
  });
});

it('sends no token along where the caller wants none', async () => {
  await call({ auth: false, ...counters });
  expect(http.send.mock.lastCall?.[0].headers).not.toHaveProperty('Authorization');
});

// The guest has no token to send. In the other row the id `..` is a dot segment, which would lead
// out of the cards' path.
it.each([
  ['of a guest', () => storeLogin({ auth: undefined }), counters],
  ['to another path than its own', () => undefined, cardOf('..')],
])('makes no call %s', async (_, prepare, API) => {
  prepare();
  expect(await call(API)).toEqual({ ok: false });
  expect(http.send).not.toHaveBeenCalled();
});

// An unserved country makes the promise reject, unlike the other calls that aren't made, which
// resolve to `{ ok: false }`.
it('raises in a country that has no such API', async () => {
  await expect(open('DE').dispatch({ API: counters })).rejects.toThrow('DE');
  expect(http.send).not.toHaveBeenCalled();
});

it('ends the session when the server does not know it', async () => {
  httpFake.answer = () => ({ status: 401 });
  const store = open();
  expect(await store.dispatch({ API: counters })).toMatchObject({ ok: false, status: 401 });
  const { auth, 'authentication-claims': claims, 'authentication-version': version, userId } = readStored();
  expect([auth, claims, version, userId]).toEqual([undefined, undefined, undefined, undefined]);
  expect(store.getState().get('granted')).toBe(false);
  expect(store.getState().get('onboarding')).toBe(true);
});

const renewed = {
  access_token: 'access-2',
  expires_in: 3600,
  id_token: 'id-2',
  refresh_token: 'refresh-2',
  scope: 'openid',
  token_type: 'Bearer',
};

// In the first row no token was sent, so the 401 says nothing about the session. In the second a
// newer token is stored before the 401 arrives, so the refusal concerns one that is no longer in
// use.
it.each<[string, ApiAction['API'], () => Promise<void>]>([
  ['a call without a token', { auth: false, ...counters }, async () => undefined],
  ['a token that was replaced meanwhile', counters, () => storeTokens(renewed)],
])('keeps the session when the server refuses %s', async (_, API, happen) => {
  httpFake.answer = async () => {
    await happen();
    return { status: 401 };
  };
  await call(API);
  expect(readStored()).toHaveProperty('auth');
});

it('keeps the session when the server refuses a token whose successor is on its way', async () => {
  const store = open();
  let tellRenewal = () => {};
  const renewal = new Promise<void>((resolve) => {
    tellRenewal = resolve;
  });
  // The first call goes out with `access-1`. While it is open the login expires, and a second call
  // starts the renewal. The 401 is held back until the token request has come in, whose answer
  // takes 20 ms more, so the middleware must judge the refusal before `access-2` is there.
  httpFake.answer = async ({ headers, url }) => {
    if (url.endsWith('/oauth2/token')) {
      tellRenewal();
      await new Promise((resolve) => setTimeout(resolve, 20));
      return { body: renewed };
    }
    // The second call carries the renewed token and gets an empty answer, so only the first is
    // refused.
    if (headers?.Authorization !== 'Bearer access-1') return {};
    storeLogin({ expiresIn: -1 });
    store.dispatch({ API: counters });
    await renewal;
    return { status: 401 };
  };
  expect(await store.dispatch({ API: counters })).toMatchObject({ status: 401 });
  expect(readStored()).toMatchObject({ auth: { access_token: 'access-2' } });
  expect(store.getState().get('granted')).toBe(true);
});

it('renews a token that only seems valid because the clock was set back', async () => {
  // The spy still reads the real clock while its argument is worked out; from then on the time
  // stands still, 86,400,000 ms or one day earlier.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 24 * 3_600_000);
  httpFake.answer = ({ url }) => (url.endsWith('/oauth2/token') ? { body: renewed } : {});
  await call(counters);
  expect(http.send.mock.lastCall?.[0].headers).toMatchObject({ Authorization: 'Bearer access-2' });
  jest.restoreAllMocks();
});

// The number is how many requests go out. With 0 the user leaves while the call is still waiting
// for its token; with 1 the user leaves while the server answers, and the answer is dropped.
it.each([
  ['asks nothing', 0],
  ['tells nothing', 1],
])('%s in the name of the next user', async (_, calls) => {
  const store = open();
  const changeUser = () => store.dispatch({ type: AUTH_LOGOUT });
  httpFake.answer = async () => {
    await changeUser();
    return { body: { customerRequestsUnverifiedPhone: 1 } };
  };
  const answer = store.dispatch({ API: counters });
  if (calls === 0) await changeUser();
  expect(await answer).toEqual({ ok: false });
  expect(http.send).toHaveBeenCalledTimes(calls);
  // A dropped call must not revoke the login, which may already belong to the next user.
  expect(readStored()).toHaveProperty('auth');
});

// The code 9043 comes in a successful answer here, so the call keeps its payload and the wallet is
// marked as well.
it('hears in any answer that the merchant has to pay first', async () => {
  httpFake.answer = () => ({ body: { code: 9043, customerRequestsUnverifiedPhone: 1 } });
  const store = open();
  const { ok, payload } = await store.dispatch({ API: counters });
  expect({ ok, payload }).toEqual({ ok: true, payload: expect.objectContaining({ size: 2 }) });
  expect(store.getState().getIn(['entities', 'current', 'me', 'wallet', 'insolvent'])).toBe(true);
});

// The caller gets the status and the undecoded payload in each row; the flag only tells whether a
// crash report is made too.
it.each([
  [302, true],
  [400, true],
  [404, false],
  [422, false],
  [503, false],
])('answers %i as it came, reported: %s', async (status, isReported) => {
  httpFake.answer = () => ({ body: { code: 9000 }, status });
  expect(await call(counters)).toMatchObject({ ok: false, payload: { code: 9000 }, status });
  expect(captureSentryException).toHaveBeenCalledTimes(isReported ? 1 : 0);
});

// `email` has the wrong type and `uuid` is missing, and one report has to name both. The request's
// body must stay out of it.
it('reports an answer that it cannot read, and all that is wrong with it', async () => {
  httpFake.answer = () => ({ body: { email: 1, name: 'Carla', roles: [], surname: 'Rossi' } });
  expect(await call({ body: 'private', route: { domain: 'me', name: 'GET_API' } })).toEqual({ ok: false });
  const [report] = jest.mocked(captureSentryException).mock.lastCall ?? [];
  expect(report).toMatchObject({
    error: new Error('API bad response from GET api/v1/users/self'),
    options: {
      extra: {
        error:
          'Expecting string at path email but got 1 instead.\n' +
          'Expecting string at path uuid but got undefined instead.',
      },
      fingerprint: ['payload', 'GET', 'api/v1/users/self'],
    },
  });
  expect(JSON.stringify(report)).not.toContain('private');
});
