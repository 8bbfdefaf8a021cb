/*
 * Runs the end of a login against faked device services, from an authorization's answer to what is
 * left in storage. One test goes the whole way through a sandbox server, and the others feed
 * hand-made id tokens and server answers to a helper. Each failure is checked by its error code
 * and by what stays stored. The session written before each test must hold the nonce that the
 * tokens carry, or nothing gets as far as the exchange.
 */
import { crashService } from '@/device/crash-service/fake';
import { http, httpFake } from '@/device/http/fake';
import { loginBrowserFake } from '@/device/login-browser/fake';
import { environment } from '@/services/configuration/configuration';
import { btoa } from '@/services/primitives/text';
import { writeAuthSession } from '@/services/session/authSession';
import { buildAuthorizationUrl } from '@/services/session/buildAuthorizationUrl';
import { connectSandbox } from '@/testing/connectSandbox';
import { readStored } from '@/testing/storedLogin';
import { completeLogin } from './completeLogin';

const state = { keep_legacy_session: '1' };
const claims = { exp: 2, iat: 1, iss: 'server', nonce: 'known', user: undefined };
const tokens = {
  access_token: 'access',
  expires_in: 3600,
  id_token: 'id',
  refresh_token: 'refresh',
  scope: 'openid',
  token_type: 'Bearer',
};

/**
 * JSON.stringify drops a key whose value is undefined, so the cases with iss or nonce undefined
 * make tokens that lack the claim altogether.
 */
const jwt = (payload: unknown) => `header.${btoa(JSON.stringify(payload))}`;

/**
 * The default code holds characters that mean something in a form body, which the test of the
 * encoding relies on. Every use also checks that the app is told once after a success and not at
 * all after a failure.
 */
const logIn = async (idToken: string, code = 'a+b&c%') => {
  const onCompleted = jest.fn();
  const onLogin = jest.fn();
  const result = await completeLogin({ code, idToken }, { country: 'IT', onCompleted, onLogin });
  expect(onCompleted).toHaveBeenCalledTimes(result._tag === 'Right' ? 1 : 0);
  return result;
};

beforeEach(() => {
  jest.replaceProperty(environment, 'development', false);
  // The tokens' nonce stands second in the list, so a login is accepted for any remembered nonce
  // and not just the first.
  writeAuthSession({ codeVerifier: 'verifier', nonces: ['older', 'known'], redirectUri: 'tarvelino://authentication' });
});
afterEach(() => jest.restoreAllMocks());

it('logs in whom the server sends back, and tells the host when everything is stored', async () => {
  const { users } = connectSandbox({ account: 'carla@demo.example' });
  const request = { country: 'IT', redirectUri: 'tarvelino://authentication', scope: 'openid+offline' } as const;
  const url = await buildAuthorizationUrl({ ...request, responseType: 'id_token code' });
  if (url._tag === 'Left') throw new Error(url.left.error);
  const outcome = await loginBrowserFake.visit(url.right);
  const answer = new URL(outcome.type === 'success' ? outcome.url : '').searchParams;
  const idToken = answer.get('id_token') ?? '';

  // Both callbacks write to one log, and the first writes what is stored at that moment. The log
  // thus shows the order of the calls as well as the state of the storage between them.
  const log: unknown[] = [];
  const result = await completeLogin(
    { code: answer.get('code') ?? '', idToken },
    { country: 'IT', onCompleted: () => log.push('completed'), onLogin: async () => log.push(readStored()) as never },
  );

  expect(result).toMatchObject({ right: { idToken, state } });
  const carla = users.find(({ email }) => email === 'carla@demo.example');
  const stored = {
    auth: expect.objectContaining({ token_type: 'Bearer', expires_at: expect.stringMatching(/^\d{4}-.*Z$/) }),
    'authentication-claims': expect.objectContaining({ user: expect.objectContaining({ uuid: carla?.uuid }) }),
    'authentication-version': '2',
    userId: String(carla?.id),
  };
  expect(log).toEqual([expect.objectContaining(stored), 'completed']);
});

// Each row gives the expected code, the id token and the server's answer. The first five end
// before the code is exchanged, so their empty answer plays no part. A token type other than
// Bearer ends as a bad request, like a status of 400, while 502 counts as the server's error.
it.each([
  ['id_token_decoding_failed', 'header', {}],
  ['id_token_decoding_failed', jwt({ ...claims, iss: undefined }), {}],
  ['account_not_found', jwt({ ...claims, social_login_provider: 'google', social_user_only: true }), {}],
  ['nonce_mismatch', jwt({ ...claims, nonce: 'foreign' }), {}],
  ['nonce_mismatch', jwt({ ...claims, nonce: undefined }), {}],
  ['authorization_code_exchange_bad_request', jwt(claims), { status: 400 }],
  ['authorization_code_exchange_bad_request', jwt(claims), { body: { ...tokens, token_type: 'mac' } }],
  ['authorization_code_exchange_internal_server_error', jwt(claims), { status: 502 }],
])('stores nothing after %s (%#)', async (error, idToken, answer) => {
  httpFake.answer = () => answer;
  // Only this failure adds the provider from the claims to the state that is handed back.
  const provider = error === 'account_not_found' ? { social_login_provider: 'google' } : {};
  expect(await logIn(idToken)).toEqual({ _tag: 'Left', left: { error, state: { ...state, ...provider } } });
  expect(readStored()).toEqual({});
  // The code verifier and the tokens must not reach a crash report, and their fake values are
  // words that can be searched for.
  expect(JSON.stringify(crashService.capture.mock.calls)).not.toMatch(/verifier|access|refresh/);
});

it('exchanges the code with its characters as they are', async () => {
  // The request is recorded although it fails, which is enough to look at its body. A lost
  // connection brings no response, hence the unknown error.
  http.send.mockRejectedValueOnce(new Error('No connection'));
  expect(await logIn(jwt(claims))).toMatchObject({
    left: { error: 'unknown_error_during_authorization_code_exchange' },
  });
  const { body, headers } = http.send.mock.calls[0]?.[0] ?? {};
  expect(headers).toMatchObject({ 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' });
  // A plain plus sign in a form body is read as a space and an ampersand starts the next field, so
  // 'a+b&c%' has to travel as a%2Bb%26c%25.
  expect(body).toBe(
    'code=a%2Bb%26c%25&code_verifier=verifier&redirect_uri=tarvelino%3A%2F%2Fauthentication' +
      '&client_id=tarvelino-frontend&grant_type=authorization_code',
  );
});

it('forgets a login whose user cannot be read', async () => {
  // The tokens arrive and every other call fails, so the login breaks off after the tokens and
  // claims were stored. Of these only the version may be left.
  httpFake.answer = ({ url }) => (url.endsWith('/token') ? { body: tokens } : { status: 500 });
  expect(await logIn(jwt(claims))).toMatchObject({ left: { error: 'failed_to_fetch_me' } });
  expect(readStored()).toEqual({ 'authentication-version': '2' });
});
