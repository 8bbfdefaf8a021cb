/*
 * Opens the login popup through its hook, with a faked browser, and checks what the callbacks
 * hear. A helper gathers all calls in one list, so each test sees their order and would notice a
 * second report.
 */
import { act, renderHook } from '@testing-library/react-native';
import { cryptography } from '@/device/cryptography/fake';
import { loginBrowser, loginBrowserFake } from '@/device/login-browser/fake';
import type { LoginBrowserOutcome } from '@/device/login-browser/types';
import { useAuthenticationPopup } from './useAuthenticationPopup';

const state = { application_context: 'native' } as const;

const openPopup = async () => {
  const heard: unknown[] = [];
  const { result } = await renderHook(() =>
    useAuthenticationPopup({
      country: 'IT',
      onError: (failure) => heard.push(failure),
      onOpen: () => heard.push('open'),
      onSuccess: (answer) => heard.push(answer),
      responseType: 'id_token code',
      scope: 'openid+offline',
      state,
    }),
  );
  // The address is built in an effect and the hook does nothing without it. The awaited render
  // lets it arrive, and result.current is read only now to get the operation that knows it.
  await act(() => result.current());
  return heard;
};

const redirect = (answer: string): LoginBrowserOutcome => ({
  type: 'success',
  url: `tarvelino://authentication${answer}`,
});
/**
 * The state is the one given to the hook. The first case sends a different one back in the
 * address, and it must not show up here.
 */
const success = { code: 'c', idToken: 'i', responseType: 'id_token code', state };
const failure = (error: string) => ({ error, state });

// The answer may stand in the query or in the fragment. An error wins over a code beside it, a
// code alone does not match the requested type, and an address with nothing known in it counts as
// a closed page.
it.each([
  [redirect('?code=c&id_token=i&state=%7B%22echoed%22%3A1%7D'), success],
  [redirect('#code=c&id_token=i'), success],
  [redirect('?error=user_not_found&code=c&id_token=i'), failure('user_not_found')],
  [redirect('?code=c'), failure('response_type_mismatch')],
  [redirect('?unexpected=1'), failure('authentication_popup_closed')],
  [{ type: 'closed' } as const, failure('authentication_popup_closed')],
])('reports %j', async (outcome, heard) => {
  loginBrowserFake.visit = () => outcome;
  expect(await openPopup()).toEqual(['open', heard]);
});

// Whether 'open' was heard tells how far the hook got: only a browser that was found available is
// announced before it fails.
it('reports a browser that cannot be shown or asked, and an address that cannot be built', async () => {
  loginBrowser.open.mockRejectedValueOnce(new Error('Blocked'));
  expect(await openPopup()).toEqual(['open', failure('authentication_popup_blocked')]);
  loginBrowser.isAvailable.mockRejectedValueOnce(new Error('Crashed'));
  expect(await openPopup()).toEqual([failure('authentication_popup_crashed')]);
  // This has to be set before the hook is rendered, because the address is built when it mounts.
  cryptography.sha256.mockRejectedValueOnce(new Error('No digest'));
  expect(await openPopup()).toEqual([failure('authentication_uri_generation_failed')]);
});

it('does nothing on a device without such a browser', async () => {
  loginBrowserFake.available = false;
  expect(await openPopup()).toEqual([]);
});
