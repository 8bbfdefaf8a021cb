import { type Fake, operation, settable } from '../../testing/fakes';
import type { LoginBrowser, LoginBrowserOutcome } from './types';

/** `visit` plays the user and the login page: it gets the opened address and gives the outcome. */
export const loginBrowserFake = settable(() => ({
  available: true,
  visit: (_url: string): LoginBrowserOutcome | Promise<LoginBrowserOutcome> => ({ type: 'closed' }),
}));

export const loginBrowser: Fake<LoginBrowser> = {
  isAvailable: operation(async () => loginBrowserFake.available),
  open: operation(async (url: string, _redirectUri: string) => loginBrowserFake.visit(url)),
};
