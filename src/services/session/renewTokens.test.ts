/*
 * Checks that simultaneous renewals share one request, and that a late answer never overwrites a
 * session changed meanwhile. The fake server `answer` stands in for the request, while reads and
 * writes go through the token store.
 */
import { readStored, storeLogin } from '@/testing/storedLogin';
import { renewTokens } from './renewTokens';
import type { TokenResponse } from './tokenResponse';
import { removeTokens, storeTokens } from './tokenStore';

const makeTokens = (name: string): TokenResponse => ({
  access_token: `access-${name}`,
  expires_in: 3600,
  id_token: `id-${name}`,
  refresh_token: `refresh-${name}`,
  scope: 'openid',
  token_type: 'Bearer',
});

const answer = jest.fn();
/**
 * Always names "access-1" as the token to replace, even once the store holds a newer one.
 */
const renew = () => renewTokens({ accessToken: 'access-1', request: answer });

beforeEach(() => {
  // Already expired, so the stored token can't be handed out without a request.
  storeLogin({ expiresIn: -1 });
  answer.mockReset().mockResolvedValue(makeTokens('new'));
});

it('renews once for all who ask at the same time', async () => {
  const tokens = await Promise.all(Array.from({ length: 10 }, renew));
  expect(new Set(tokens)).toEqual(new Set(['access-new']));
  expect(answer.mock.calls).toEqual([['refresh-1']]);
  expect(readStored().auth).toEqual({ ...makeTokens('new'), expires_at: expect.stringMatching(/\.\d{3}Z$/) });
});

it('sends nothing for a token that was replaced in the meantime', async () => {
  await renew();
  // The stored token now differs from "access-1" and is valid for an hour, so it is returned
  // directly.
  expect(await renew()).toBe('access-new');
  expect(answer).toHaveBeenCalledTimes(1);
});

it.each([
  ['a logout', removeTokens, makeTokens('new'), undefined],
  ['a new login', () => storeTokens(makeTokens('other')), makeTokens('new'), 'access-other'],
  ['a new login, though the server refuses', () => storeTokens(makeTokens('other')), undefined, 'access-other'],
])('changes nothing after %s', async (_, happen, response, token) => {
  // The change happens while the request is under way, after the old refresh token was read and
  // before the answer is stored.
  answer.mockImplementation(async () => {
    await happen();
    return response;
  });
  expect(await renew()).toBe(token);
  expect(readStored().auth).toEqual(token && expect.objectContaining({ access_token: token }));
});

it('can be tried again after a failure', async () => {
  // Neither a refusal nor a rejection may leave the shared renewal in place; the third call falls
  // back to the default answer and succeeds.
  answer.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('no origin'));
  expect(await renew()).toBeUndefined();
  await expect(renew()).rejects.toThrow('no origin');
  expect(await renew()).toBe('access-new');
});
