/*
 * Drives the authentication pages with fakes for HTTP, the login browser, the web frame and crash
 * reports, and judges them by the path reached, the words on screen and what the fakes recorded.
 * The cases follow a login from its button, through failures named in the query and the page that
 * ends a login, to a one-time code in the path. Timers are faked, so waits of up to a minute are
 * skipped through with pass.
 */
import { act, screen } from '@testing-library/react-native';
import { crashService } from '@/device/crash-service/fake';
import { http } from '@/device/http/fake';
import { loginBrowserFake } from '@/device/login-browser/fake';
import { webFrameFake } from '@/device/web-frame/fake';
import { environment } from '@/services/configuration/configuration';
import { btoa } from '@/services/primitives/text';
import { connectSandbox } from '@/testing/connectSandbox';
import { openAuthentication } from '@/testing/openAuthentication';

// The fake timers have to be in place before a page is opened, or timers set on opening would be
// real ones.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  // This also puts back the environment value changed with replaceProperty, and not just the spies
  // on console.error.
  jest.restoreAllMocks();
});

/**
 * getByText compares a string with the whole text, so these two must follow each change of the
 * Italian translation.
 */
const wrongPassword = "L'email o la password risultano errate. Riprova.";
const tryLater = 'Area privata momentaneamente non disponibile. Riprova più tardi.';

describe.each(['rebranded', 'classic'] as const)('the %s login page', (look) => {
  it('leads through the server’s own page to what the user wanted to see', async () => {
    connectSandbox();
    // Encoded as %2Fx%3Fa%3D1, the target with its own query stays a single value of redirect_uri.
    const target = encodeURIComponent('/x?a=1');
    const { actions, getPath, pass, user } = await openAuthentication(
      `/authentication/login?application_context=native&redirect_uri=${target}`,
      { look },
    );
    await user.press(screen.getByRole('button', { name: 'Accedi' }));
    await pass(1000);
    // The rebranded page names a platform when it starts the login and the classic one doesn't. As
    // the target already has a query, the platform is joined with an ampersand.
    expect(getPath()).toBe(look === 'rebranded' ? '/x?a=1&platform=android' : '/x?a=1');
    expect(actions).toEqual(['auth:LOGIN']);
  });

  it('says why nobody was logged in, and nothing to who has closed the server’s page', async () => {
    const { getPath, pass, user } = await openAuthentication('/authentication/login', { look });
    await user.press(screen.getByRole('button', { name: 'Accedi' }));
    // Checked before the second press, whose outcome is a failure, so that the two can't be mixed
    // up.
    expect(getPath()).not.toContain('error');

    // The visit itself counts as a success here; the failure is found in the query of the returned
    // address.
    loginBrowserFake.visit = () => ({ type: 'success', url: 'tarvelino://authentication?error=user_not_found' });
    await user.press(screen.getByRole('button', { name: 'Accedi' }));
    await pass(100);
    expect(screen.getByText(wrongPassword)).toBeTruthy();
    // The button has to come back after a failure, or the user couldn't try again.
    expect(screen.getByRole('button', { name: 'Accedi' })).toBeEnabled();
  });
});

// The last column says whether a crash report is expected: not for a missing user or account, but
// for a frame that timed out.
it.each([
  ['error=user_not_found', wrongPassword, false],
  ['error=account_not_found&auth_method=google_social_login', /associato al profilo Google/, false],
  ['error=autologin_frame_timed_out', tryLater, true],
])('shows %s once, and reports what nobody expects', async (query, message, isReported) => {
  jest.replaceProperty(environment, 'development', false);
  const { pass } = await openAuthentication(`/authentication/login?${query}`, { look: 'classic' });
  await pass(1000);
  // getAllByText throws when nothing matches, and the length catches a toast that was raised
  // twice.
  expect(screen.getAllByText(message)).toHaveLength(1);
  const reports = crashService.capture.mock.calls.map(([{ error }]) => (error as Error).message);
  // Other errors may have been captured too, so just those of a failed login are counted.
  expect(reports.filter((text) => text.startsWith('Login failed'))).toHaveLength(isReported ? 1 : 0);
});

describe('the page that ends a login', () => {
  const stateOf = (state: object) => `state=${encodeURIComponent(JSON.stringify(state))}`;
  // Builds a header and a payload without a signature. The given claims come last, so they can
  // override the defaults.
  const jwt = (claims: object) => `h.${btoa(JSON.stringify({ exp: 1, iat: 1, iss: 'server', ...claims }))}`;
  const social = jwt({ social_login_provider: 'google', social_user_only: true });

  // The rows fix which problem wins: an error in the query comes before a code and token, and a
  // missing code before a missing token. They also show that altk is taken out of the state while
  // origin is kept.
  it.each([
    ['code=c&id_token=i', ''],
    ['error=nonce_mismatch', 'error=nonce_mismatch'],
    [`error=user_not_found&code=c&id_token=i&${stateOf({})}`, `error=user_not_found&${stateOf({})}`],
    [
      `${stateOf({ altk: 'secret', origin: 'x' })}`,
      `error=missing_authorization_code_in_query_params&${stateOf({ origin: 'x' })}`,
    ],
    [`code=c&${stateOf({})}`, `error=missing_id_token_in_query_params&${stateOf({})}`],
    [`code=c&id_token=i&${stateOf({})}`, `error=id_token_decoding_failed&${stateOf({})}`],
    [
      `code=c&id_token=${social}&${stateOf({})}`,
      `error=account_not_found&auth_method=google_social_login&${stateOf({})}`,
    ],
  ])('sends %s back to the login page', async (query, answer) => {
    jest.spyOn(console, 'error').mockReturnValue();
    const { getPath } = await openAuthentication(`/authentication/authorization?${query}`);
    expect(getPath()).toBe(`/authentication/login${answer && '?'}${answer}`);
    // None of these answers may get as far as a request to the server.
    expect(http.send).not.toHaveBeenCalled();
  });
});

describe('a one-time code in the path', () => {
  const open = () => openAuthentication('/authentication/autologin/secret?redirect_uri=/x&keepLegacySession=0');
  const stateOfFrame = () => {
    const url = new URL(webFrameFake.frames[0]?.current.url ?? '');
    return JSON.parse(url.searchParams.get('state') ?? '{}');
  };

  it('is given to a page that nobody sees, and to nobody else', async () => {
    const { getPath, pass } = await open();
    // The code from the path travels as altk, the target is base64 text, and keepLegacySession
    // arrives renamed, still as the string 0.
    expect(stateOfFrame()).toEqual({
      altk: 'secret',
      final_redirect_uri: btoa('/x'),
      keep_legacy_session: '0',
      target: 'webview',
    });
    jest.spyOn(console, 'error').mockReturnValue();
    await pass(30_000);
    expect(getPath()).toMatch(/^\/authentication\/login\?error=autologin_frame_timed_out&state=/);
    // The state is still in the address after the timeout, so this makes sure that the code was
    // removed from it.
    expect(getPath()).not.toContain('secret');
  });

  it('takes nobody away from another page', async () => {
    const { getPath, history, pass } = await open();
    await act(() => history.push('/elsewhere'));
    // Twice the wait that is enough for the timeout above, so a late redirect would show up.
    await pass(60_000);
    expect(getPath()).toBe('/elsewhere');
  });
});
