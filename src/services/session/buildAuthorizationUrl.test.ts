/*
 * Checks the address that begins a login together with the session record written beside it. Each
 * test builds addresses through the fake device modules, then compares their parameters with what
 * the session holds. The exact nonce lists count on a session that is empty when a test starts.
 */
import { createHash } from 'node:crypto';
import { cryptography } from '@/device/cryptography/fake';
import { sessionStoreFake } from '@/device/session-store/fake';
import { isRight } from '../codecs/either';
import { readAuthSession } from './authSession';
import { buildAuthorizationUrl } from './buildAuthorizationUrl';

const request = {
  country: 'IT',
  redirectUri: 'tarvelino://authentication',
  responseType: 'id_token code',
  scope: 'openid+offline',
} as const;

/**
 * Unwraps the result, so an unexpected failure stops the test with its error code.
 */
const build = async (changes = {}) => {
  const url = await buildAuthorizationUrl({ ...request, ...changes });
  if (!isRight(url)) throw new Error(url.left.error);
  return url.right;
};

it('asks for a login and keeps what its end needs', async () => {
  const url = await build({ state: { application_context: 'native', error: 'a&b' } });
  const { codeVerifier, nonces, redirectUri } = readAuthSession();

  // Each random byte gives one verifier character, 64 in all; the nonce's 12 bytes give two hex
  // digits each, so 24.
  expect(codeVerifier).toMatch(/^[\w.~-]{64}$/);
  expect(nonces).toEqual([expect.stringMatching(/^[\da-f]{24}$/)]);
  expect(redirectUri).toBe(request.redirectUri);
  // Computed with Node's own hash, independently of the code under test.
  const challenge = createHash('sha256').update(codeVerifier).digest('base64url');
  expect(url).toMatch(/^https:\/\/[^/]+\/oauth2\/auth\?/);
  // Sorted, so the order of the parameters is free. The redirect address and the scope appear
  // unescaped, while the response type and the state are escaped.
  expect(url.split('?')[1]?.split('&').sort()).toEqual([
    'client_id=tarvelino-frontend',
    `code_challenge=${challenge}`,
    'code_challenge_method=S256',
    'max_age=0',
    `nonce=${nonces[0]}`,
    `redirect_uri=${request.redirectUri}`,
    'response_type=id_token%20code',
    'scope=openid+offline',
    `state=${encodeURIComponent('{"application_context":"native","error":"a&b"}')}`,
  ]);
  // A missing state leaves the parameter out, but an empty one is still sent, as an escaped "{}".
  expect(await build()).not.toContain('state=');
  expect(await build({ state: {} })).toContain('state=%7B%7D');
});

it('serves all logins of a run with one verifier, and knows the nonce of each', async () => {
  // Both builds choose their verifier before either has written the session, so the stored value
  // alone couldn't make them agree.
  const urls = await Promise.all([build(), build({ redirectUri: 'https://server.example/proxy' })]);
  const later = await build();
  const challenges = [...urls, later].map((url) => new URL(url).searchParams.get('code_challenge'));
  expect(new Set(challenges).size).toBe(1);
  const nonces = [...urls, later].map((url) => new URL(url).searchParams.get('nonce'));
  // Compared sorted, because builds that run together may store their nonces in either order.
  expect([...readAuthSession().nonces].sort()).toEqual(nonces.sort());
});

// Digest and nonce both come before the session is written, so a failure in either leaves no
// half-begun login.
it.each([
  ['the digest', () => cryptography.sha256.mockRejectedValueOnce(new Error('No digest'))],
  [
    'randomness',
    () =>
      cryptography.randomBytes.mockImplementation(() => {
        throw new Error('No bytes');
      }),
  ],
])('fails without %s and leaves the session as it was', async (_, breakIt) => {
  // A copy, so that a write into the same object would still show as a difference.
  const before = { ...sessionStoreFake.items };
  breakIt();
  expect(await buildAuthorizationUrl(request)).toMatchObject({
    left: { error: 'authentication_uri_generation_failed' },
  });
  expect(sessionStoreFake.items).toEqual(before);
});
