/*
 * Drives a running sandbox over HTTP through its login: the page's form, the exchange for tokens,
 * refresh, expiry, revocation and autologin. Most steps go through shared helpers, and two reach
 * into the sandbox's state to move its clock or to create an autologin code. The tests share one
 * sandbox and run in turn, so a moved clock or a closed account stays that way for the tests after
 * it.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Sandbox, startSandbox } from '../../server.ts';
import { createAutologinCode } from '../../state/accounts.ts';
import { authorizationPath, exchangeCode, logIn, postToken, submitLoginPage } from '../../testing/logIn.ts';

const webOrigin = 'http://localhost:3000';
let sandbox: Sandbox;
before(async () => {
  // Port 0 lets the system pick a free port, so addresses have to be built from sandbox.origin.
  sandbox = await startSandbox({ port: 0, webOrigins: [webOrigin] });
});
after(() => sandbox.stop());

const carla = { email: 'carla@demo.example', password: 'secret' };
/**
 * Decodes the middle part of a JWT without checking its signature. A missing token becomes an
 * empty text, on which JSON.parse throws, so the test fails instead of comparing nothing.
 */
const claimsOf = (jwt = '') => JSON.parse(Buffer.from(jwt.split('.')[1] ?? '', 'base64url').toString());
const readSelf = (token: string) =>
  fetch(`${sandbox.origin}/api/v1/users/self`, { headers: { Authorization: `Bearer ${token}` } });

test('a login leads from the page to the user', async () => {
  const state = { application_context: 'native' };
  const answer = await submitLoginPage(sandbox.origin, carla, { state });
  assert.deepEqual(JSON.parse(answer.state ?? ''), state);
  assert.equal(claimsOf(answer.id_token).user.email, carla.email);

  const tokens = await (await exchangeCode(sandbox.origin, answer.code)).json();
  assert.equal(tokens.token_type, 'Bearer');
  const self = await (await readSelf(tokens.access_token)).json();
  assert.equal(self.email, carla.email);
});

test('the page answers with the reason why nobody is logged in', async () => {
  const social = { state: { social_login_provider: 'google' } };
  // The optional third entry changes the authorization request itself: refusing consent belongs to
  // the page of a social network, which the state asks for.
  for (const [fields, error, login] of [
    [{ ...carla, password: 'wrong' }, 'user_not_found'],
    [{ ...carla, email: 'nobody@demo.example' }, 'user_not_found'],
    [{ action: 'refuse-consent' }, 'user_did_not_leave_consent', social],
    [{ action: 'cancel' }, 'authentication_popup_closed'],
  ] as const) {
    assert.equal((await submitLoginPage(sandbox.origin, fields, login)).error, error);
  }
});

test('only a request that the app would send gets a login page', async () => {
  const ask = async (path: string) => (await fetch(sandbox.origin + path)).status;
  assert.equal(await ask(authorizationPath()), 200);
  // The second address begins with the allowed origin and the third with the app's own scheme, so
  // a plain prefix comparison would let both through.
  for (const redirectUri of ['https://thief.example', `${webOrigin}.thief.example`, 'tarvelino://authentication.x']) {
    assert.equal(await ask(authorizationPath({ redirectUri })), 400, redirectUri);
  }
  assert.equal(await ask(authorizationPath().replace('S256', 'plain')), 400);
});

test('a code is good once, for its own verifier, address and client', async () => {
  const { code } = await submitLoginPage(sandbox.origin, carla);
  // Each entry spoils one field of an otherwise good exchange. The good exchange after the loop
  // also proves that a refused attempt doesn't use up the code.
  const wrongFields: Record<string, string>[] = [
    { code_verifier: 'another' },
    { redirect_uri: `${sandbox.origin}/authentication/proxy` },
    { client_id: 'tarvelino-frontend-it' },
  ];
  for (const wrong of wrongFields) {
    assert.equal((await exchangeCode(sandbox.origin, code, wrong)).status, 400, Object.keys(wrong).join());
  }
  assert.equal((await exchangeCode(sandbox.origin, code)).status, 200);
  assert.equal((await exchangeCode(sandbox.origin, code)).status, 400);
});

test('a code may arrive without percent-encoding', async () => {
  const { code } = await submitLoginPage(sandbox.origin, carla);
  // Joined by hand because URLSearchParams would turn "://" into "%3A%2F%2F". The header is needed
  // too: fetch labels a plain string as text/plain, which the endpoint refuses.
  const body = [
    `code=${code}`,
    'code_verifier=verifier',
    'redirect_uri=tarvelino://authentication',
    'client_id=tarvelino-frontend',
    'grant_type=authorization_code',
  ].join('&');
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' };
  assert.equal((await fetch(`${sandbox.origin}/oauth2/token`, { method: 'POST', headers, body })).status, 200);
});

test('a replaced refresh token is good for another 30 seconds', async () => {
  const { code } = await submitLoginPage(sandbox.origin, carla);
  const { refresh_token } = await (await exchangeCode(sandbox.origin, code)).json();
  const refresh = async () => (await postToken(sandbox.origin, { grant_type: 'refresh_token', refresh_token })).status;
  // The first call marks the token as replaced and the second falls within the 30 seconds after
  // it.
  assert.deepEqual([await refresh(), await refresh()], [200, 200]);
  // 31,000 ms is just past the grace of 30,000 ms. The second refresh didn't restart that time, so
  // the third is refused.
  sandbox.state.clockOffset += 31_000;
  assert.equal(await refresh(), 400);
});

test('an access token ends with its time, by revocation and with the account', async () => {
  const status = async (token: string) => (await readSelf(token)).status;
  const expired = await logIn(sandbox.origin, 'nino');
  assert.equal(await status(expired), 200);
  // Moves the clock by an hour, which outlasts the token as long as accessTokenSeconds is no more
  // than 3600.
  sandbox.state.clockOffset += 3600_000;
  assert.equal(await status(expired), 401);

  // A new login on the moved clock, so that the revocation and not the time ends this token.
  const revoked = await logIn(sandbox.origin, 'nino');
  const { origin } = sandbox;
  await fetch(`${origin}/__control/users/2/revoke`, { method: 'POST' });
  assert.equal(await status(revoked), 401);

  const closed = await logIn(origin, 'nino');
  const headers = { Authorization: `Bearer ${closed}` };
  assert.equal((await fetch(`${origin}/api/v1/users/self`, { method: 'DELETE', headers })).status, 204);
  assert.equal(await status(closed), 401);
  assert.equal(
    (await submitLoginPage(origin, { email: 'nino@demo.example', password: 'secret' })).error,
    'user_not_found',
  );
});

test('an autologin code logs in once, without a page', async () => {
  const redirectUri = `${sandbox.origin}/authentication/proxy`;
  const altk = createAutologinCode(sandbox.state, 4);
  const visit = async () => {
    const path = authorizationPath({ redirectUri, state: { altk, target: 'webview' } });
    // Following the redirect would load the proxy page and lose the Location header that holds the
    // answer.
    const answer = await fetch(sandbox.origin + path, { redirect: 'manual' });
    // "none:" parses as an address without a query, so a missing header shows up as a missing code
    // or error and not as an exception.
    return new URL(answer.headers.get('Location') ?? 'none:').searchParams;
  };
  const first = await visit();
  const tokens = await exchangeCode(sandbox.origin, first.get('code') ?? '', { redirect_uri: redirectUri });
  assert.equal(tokens.status, 200);
  assert.equal((await visit()).get('error'), 'user_not_found');

  const proxy = await fetch(`${redirectUri}?${first}`);
  assert.equal(proxy.headers.get('Content-Security-Policy'), `frame-ancestors ${webOrigin}`);
});
