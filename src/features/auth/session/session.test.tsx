/*
 * Checks the stored session from three sides: reading and renewing a token, guarding screens, and
 * keeping an open screen supplied. `storeLogin` puts a login into storage and the fake HTTP
 * answers the refreshes, so the real session code runs between the two. Token numbers tell the
 * generations apart: the stored one is `access-1`, and each refresh served adds one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { http, httpFake } from '@/device/http/fake';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { AssertAuthenticated, AssertNotAuthenticated } from '../guards/AssertAuthenticated';
import { AuthProvider } from '../providers/AuthProvider';
import { useApiToken } from './ApiTokenProvider';
import { clearStoredAuthentication } from './clearStoredAuthentication';
import { getApiToken } from './getApiToken';
import { isUserLoggedIn } from './isUserLoggedIn';

/** Answers each refresh with the next tokens. */
const serveTokens = (lifetime = 3600, changes = {}) => {
  let number = 1;
  httpFake.answer = () => {
    number += 1;
    const body = {
      access_token: `access-${number}`,
      expires_in: lifetime,
      id_token: 'id',
      refresh_token: `refresh-${number}`,
      scope: 'openid',
      token_type: 'Bearer',
      ...changes,
    };
    return { body };
  };
};

afterEach(() => jest.useRealTimers());

const ask = getApiToken({ country: 'IT' });
const notAvailable = { left: { error: new Error('Token not available.'), type: 'AuthenticationError' } };

describe('getApiToken', () => {
  it('gives the stored token up to its last moment', async () => {
    jest.useFakeTimers({ now: 0 });
    // The token ends at time 0 and the clock stands at 0; `Date.now() <= 0` still holds, so no
    // request goes out.
    storeLogin({ expiresIn: 0 });
    expect(await ask()).toMatchObject({ right: 'access-1' });
    expect(http.send).not.toHaveBeenCalled();
  });

  it('refreshes an expired one once for all who ask', async () => {
    storeLogin({ expiresIn: -1 });
    // The extra field is one the codec doesn't know; it must not reach the storage.
    serveTokens(3600, { session_state: 'not asked for' });
    // All ten calls find the expired token, and they join one renewal instead of each spending
    // `refresh-1`.
    const answers = await Promise.all(Array.from({ length: 10 }, ask));
    expect(answers).toEqual(Array.from({ length: 10 }, () => ({ _tag: 'Right', right: 'access-2' })));
    expect(http.send).toHaveBeenCalledTimes(1);
    expect(http.send.mock.calls[0]?.[0].body).toBe(
      'client_id=tarvelino-frontend&grant_type=refresh_token&refresh_token=refresh-1',
    );
    expect(readStored().auth).toMatchObject({ access_token: 'access-2', refresh_token: 'refresh-2' });
    expect(readStored().auth).not.toHaveProperty('session_state');
  });

  // The first two cases end before a request, since `findToken` wants both tokens and claims. The
  // other two start from an expired token, so that a refresh is tried and fails.
  it.each([
    ['nobody is logged in', () => undefined],
    ['the claims are missing', () => storeLogin({ 'authentication-claims': undefined })],
    [
      'the server grants another kind of token',
      () => [storeLogin({ expiresIn: -1 }), serveTokens(1, { token_type: 'mac' })],
    ],
    [
      'the server cannot be reached',
      () => [storeLogin({ expiresIn: -1 }), http.send.mockRejectedValueOnce(new Error())],
    ],
  ])('fails when %s', async (_, arrange) => {
    arrange();
    expect(await ask()).toMatchObject(notAvailable);
  });
});

it('knows who is logged in, until the login is forgotten', async () => {
  storeLogin({ country: 'IT' });
  expect(await isUserLoggedIn()).toBe(true);
  await clearStoredAuthentication();
  expect(await isUserLoggedIn()).toBe(false);
  // The country and the storage version don't belong to the login, so they stay.
  expect(readStored()).toEqual({ 'authentication-version': '2', country: 'IT' });
});

describe('the guards', () => {
  const Token = () => <Text>{useApiToken()}</Text>;

  const open = async () =>
    render(
      <AuthProvider country="IT">
        <AssertAuthenticated fallback={<Text>guest</Text>}>
          <Token />
        </AssertAuthenticated>
        <AssertNotAuthenticated fallback={<Text>not for users</Text>}>
          <Text>for guests</Text>
        </AssertNotAuthenticated>
      </AuthProvider>,
    );

  it('tell users, guests and users without a token apart', async () => {
    const view = await open();
    expect(await screen.findByText('guest')).toBeTruthy();
    expect(screen.getByText('for guests')).toBeTruthy();
    await view.unmount();

    storeLogin();
    const another = await open();
    expect(await screen.findByText('access-1')).toBeTruthy();
    expect(await screen.findByText('not for users')).toBeTruthy();
    await another.unmount();

    // With an expired token and a refused refresh, both guards must treat the user as a guest,
    // though a login was stored.
    storeLogin({ expiresIn: -1 });
    httpFake.answer = () => ({ status: 400 });
    await open();
    expect(await screen.findByText('guest')).toBeTruthy();
    expect(await screen.findByText('for guests')).toBeTruthy();
  });
});

describe('a screen with a token', () => {
  const Token = () => <Text>{useApiToken()}</Text>;
  const minute = 60_000;

  /** Opens a screen on a login of that many seconds. The operation lets time pass and tells what happened. */
  const open = async (expiresIn: number) => {
    jest.useFakeTimers();
    storeLogin({ expiresIn });
    const view = await render(
      <AuthProvider country="IT">
        <AssertAuthenticated>
          <Token />
        </AssertAuthenticated>
      </AuthProvider>,
    );
    // Requests are counted over the whole test, not since the last call. Advancing inside `act`
    // lets React draw what the timers set off.
    const pass = async (milliseconds: number) => {
      await act(() => jest.advanceTimersByTimeAsync(milliseconds));
      return [http.send.mock.calls.length, screen.queryByText(/access/)?.props.children];
    };
    return { pass, view };
  };

  it('gets a new one a minute before the old one ends, until it closes', async () => {
    serveTokens();
    const { pass, view } = await open(3600);
    // The renewal is due at 60 − 1 = 59 minutes, so not yet at 58. The token served then is due 59
    // minutes later, at 118, which the clock passes on its way to 119.
    expect(await pass(58 * minute)).toEqual([0, 'access-1']);
    expect(await pass(2 * minute)).toEqual([1, 'access-2']);
    expect(await pass(59 * minute)).toEqual([2, 'access-3']);
    await view.unmount();
    expect(await pass(600 * minute)).toEqual([2, undefined]);
  });

  it('gets one at once when the old one is about to end or has ended', async () => {
    serveTokens();
    // 30 − 60 seconds is below zero, so the delay becomes 0 and the timer fires at once.
    const { pass, view } = await open(30);
    expect(await pass(10)).toEqual([1, 'access-2']);
    await view.unmount();
    // Here `getApiToken` itself renews the ended token before the screen shows one.
    const { pass: passAgain } = await open(-1);
    expect(await passAgain(minute)).toEqual([2, 'access-3']);
  });

  it('renews tokens that live a minute or less without haste', async () => {
    serveTokens(40);
    const { pass } = await open(40);
    expect(await pass(10)).toEqual([1, 'access-2']);
    // A lifetime of 40 seconds is under the margin, so half of it, 20 seconds, is the pause. That
    // makes 300 / 20 = 15 renewals, and 16 with the first one.
    expect(await pass(5 * minute)).toEqual([16, 'access-17']);
  });

  it('waits for a token that lives longer than a timer can', async () => {
    // 60 days are 5,184,000,000 milliseconds, while `setTimeout` takes at most 2,147,483,647,
    // about 24.8 days; a longer delay would fire almost at once.
    const { pass } = await open(60 * 60 * 24 * 60);
    expect(await pass(60 * 24 * 59 * minute)).toEqual([0, 'access-1']);
  });

  it('keeps the old one when no new one can be had, until somebody else has got one', async () => {
    httpFake.answer = () => ({ status: 500 });
    const { pass } = await open(120);
    // The one try comes after 120 − 60 = 60 seconds. When it fails, no other follows and the old
    // token stays on screen.
    expect(await pass(600 * minute)).toEqual([1, 'access-1']);

    serveTokens();
    // This call renews the ended token itself; the open screen hears of the new tokens and sets
    // its timer again.
    await act(async () => void (await ask()));
    expect(await pass(minute)).toEqual([2, 'access-2']);
    expect(await pass(59 * minute)).toEqual([3, 'access-3']);
  });
});
