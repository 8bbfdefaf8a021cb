/*
 * Runs logins through a real store, with the HTTP and login browser devices faked. The first tests
 * talk to the sandbox server, from the authorization over a token refresh to a revoked session.
 * The later ones write the token answer or the stored login by hand and look at which keys storage
 * holds afterwards.
 */
import { httpFake } from '@/device/http/fake';
import { loginBrowserFake } from '@/device/login-browser/fake';
import { isLeft } from '@/services/codecs/either';
import { Map } from '@/services/collections/immutable';
import { btoa } from '@/services/primitives/text';
import { SELF_GOT } from '@/services/rest-api/restApiReducer';
import { buildAuthorizationUrl } from '@/services/session/buildAuthorizationUrl';
import { connectSandbox } from '@/testing/connectSandbox';
import { readStored, storeLogin } from '@/testing/storedLogin';
import type { LegacyStore } from '../model/createStore';
import { createStore } from '../model/createStore';
import { meSelector } from '../model/meSelector';
import { ME_GOT } from '../model/slices/meActions';
import { hydrateLegacyAuthentication } from './hydrateLegacyAuthentication';
import { login } from './login';

jest.mock('@/services/crash-reporting/captureSentryException');

/**
 * The country is set because `auth2` picks the endpoint and client id by it. `granted` starts as
 * false, so that a test can see the login switch it.
 */
const open = () =>
  createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } }, granted: false } });

/** What the authorization server sends back for a demo account. */
const authorize = async (): Promise<string> => {
  const request = { country: 'IT', redirectUri: 'tarvelino://authentication', scope: 'openid+offline' } as const;
  const url = await buildAuthorizationUrl({ ...request, responseType: 'id_token code' });
  if (isLeft(url)) throw new Error(url.left.error);
  // The fake follows the address as a browser would and gives back the redirect, whose query holds
  // the code that `login` exchanges.
  const outcome = await loginBrowserFake.visit(url.right);
  return new URL(outcome.type === 'success' ? outcome.url : '').searchParams.get('code') ?? '';
};

/**
 * Both calls start before either has an answer, so an expired token is met by two at once.
 */
const countTwice = (store: LegacyStore) => {
  const call = { API: { route: { domain: 'counters', name: 'QUERY' } } } as const;
  return Promise.all([store.dispatch(call), store.dispatch(call)]);
};

afterEach(() => jest.restoreAllMocks());

it('logs a user in, over the end of the first token and until the server ends the session', async () => {
  const server = connectSandbox({ account: 'carla@demo.example' });
  const carla = server.users.find(({ email }) => email === 'carla@demo.example');
  const store = open();
  const logIn = await store.dispatch(login({ token: await authorize() }));
  expect(logIn).toMatchObject({ ok: true, status: 200 });
  expect(readStored()).toMatchObject({
    'authentication-claims': { user: { uuid: carla?.uuid } },
    'authentication-version': '2',
    userId: String(carla?.id),
  });
  expect(store.getState().get('granted')).toBe(true);

  // An hour and a second ahead, in milliseconds, which is past the end of the first token.
  const later = Date.now() + 3_601_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect(await countTwice(store)).toMatchObject([{ ok: true }, { ok: true }]);
  // Two token calls in all: the exchange of the code, then one refresh shared by both counter
  // calls. The patterns also fix the order of the form, in which `auth2` puts `client_id` and
  // `grant_type` last.
  const tokenCalls = server.observations.calls.filter(({ path }) => path === '/oauth2/token');
  expect(tokenCalls.map(({ body }) => body)).toEqual([
    expect.stringMatching(/&client_id=tarvelino-frontend&grant_type=authorization_code$/),
    expect.stringMatching(/^refresh_token=[^&]+&client_id=tarvelino-frontend&grant_type=refresh_token$/),
  ]);

  // With every grant revoked the calls fail, and the failure must also clear the stored tokens and
  // `granted`.
  for (const grant of server.grants) grant.revoked = true;
  expect(await countTwice(store)).toMatchObject([{ ok: false }, { ok: false }]);
  expect(readStored()).not.toHaveProperty('auth');
  expect(store.getState().get('granted')).toBe(false);
});

it('takes nothing of a former user for the next one’s', async () => {
  connectSandbox({ account: 'marco@demo.example' });
  const store = open();
  // Carla is put in both places that hold a user. Afterwards the first must hold Marco and the
  // second nothing, as the login doesn't fill `restApi.self` again.
  store.dispatch({ type: ME_GOT, payload: Map({ name: 'Carla' }) });
  store.dispatch({ type: SELF_GOT, payload: Map({ name: 'Carla' }) });
  await store.dispatch(login({ token: await authorize() }));
  expect(meSelector()(store.getState())?.get('name')).toBe('Marco');
  expect(store.getState().getIn(['restApi', 'self'])).toBeNull();
  expect(store.getState().get('granted')).toBe(true);
});

/**
 * These three claims are enough for the decoder; `exp` alone, as in a case below, is not.
 */
const claims = { exp: 2, iat: 1, iss: 'server' };
const jwt = (payload: object) => `header.${btoa(JSON.stringify(payload))}`;
const tokens = {
  access_token: 'access',
  expires_in: 3600,
  id_token: jwt(claims),
  refresh_token: 'refresh',
  scope: 'openid',
  token_type: 'Bearer',
};

// The last column lists the keys left in storage, sorted. A failure up to the storing of the
// claims leaves none. When only the user can't be loaded the session stays, but without `userId`,
// which `login` sets after `getMe`.
it.each([
  ['the exchange fails', { status: 400 }, { ok: false, status: 400 }, []],
  ['a token is missing', { body: { ...tokens, id_token: undefined } }, { ok: false }, []],
  ['the id token says too little', { body: { ...tokens, id_token: jwt({ exp: 2 }) } }, { ok: false }, []],
  [
    'only the user can not be loaded',
    { body: tokens },
    { ok: false, status: 503 },
    ['auth', 'authentication-claims', 'authentication-version'],
  ],
])('keeps only what may last when %s', async (_, answer, expected, stored) => {
  // All but the token endpoint answer 503. The keys expected in the last case hold outside a web
  // build; in one, the session call would fail first and `purgeAuth` would run.
  httpFake.answer = ({ url }) => (url.endsWith('/oauth2/token') ? answer : { status: 503 });
  expect(await open().dispatch(login({ token: 'code' }))).toMatchObject(expected);
  const session = Object.keys(readStored()).filter((key) => key.startsWith('auth') || key === 'userId');
  expect(session.sort()).toEqual(stored);
});

// The third column is the version stored beforehand. In the last case it is "2" already, yet the
// claims are still filled in, because hydration looks for missing claims before it looks at the
// version.
it.each([
  ['of a former version of the app', { access_token: jwt(claims) }, undefined, '1'],
  ['during which the app was stopped', { access_token: 'opaque', id_token: jwt(claims) }, undefined, '2'],
  ['of the next user during which it was', { access_token: 'opaque', id_token: jwt(claims) }, '2', '2'],
])('completes at start a login %s', async (_, auth, version, expected) => {
  storeLogin({ 'authentication-claims': undefined, 'authentication-version': version, auth });
  await hydrateLegacyAuthentication();
  // With `auth` and `userId` taken out, the comparison fails on any further key that hydration
  // might write.
  const { auth: __, userId: ___, ...stored } = readStored();
  expect(stored).toEqual({ 'authentication-claims': claims, 'authentication-version': expected });
});
