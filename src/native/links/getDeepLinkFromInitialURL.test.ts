/*
 * Checks which path an address leads to, for somebody who is logged in and for a guest. The cases
 * go through `open`, which fixes the base URL and takes the user for a guest unless told
 * otherwise.
 */
import { getDeepLinkFromInitialURL } from './getDeepLinkFromInitialURL';

const baseUrl = 'https://www.tarvelino.it';

const open = (url: string, isGranted = false) => getDeepLinkFromInitialURL({ baseUrl, isGranted, url });

// The host that merely begins like the base URL stays whole, because the rest starts with ".evil"
// and not with a slash, "?", "#" or the end. The path with a cut-off escape can't be decoded, so
// it opens nothing.
it.each([
  ['', ''],
  [baseUrl, ''],
  [`${baseUrl}/dashboard/customer/requests?x=1#top`, '/dashboard/customer/requests?x=1#top'],
  [`${baseUrl}/autologin/dashboard/settings?altk=k`, '/dashboard/settings?altk=k'],
  [`${baseUrl}/authentication/autologin/k`, '/authentication/autologin/k'],
  [`${baseUrl}.evil.example/dashboard`, `${baseUrl}.evil.example/dashboard`],
  [`${baseUrl}/dashboard/%E0%A4%A`, ''],
  ['tarvelino://authentication?code=secret', ''],
])('somebody who is logged in opens %s at "%s"', (url, path) => {
  expect(open(url, true)).toBe(path);
});

// In the second case "&" becomes %26, "#" becomes %23 and the "%" of "50%25" becomes %25, which
// gives "50%2525". Reading the parameter once restores the target.
it.each([
  ['/dashboard/customer/requests?x=1', '/authentication/login?redirect_uri=/dashboard/customer/requests?x=1'],
  [
    '/dashboard/settings?a=1&b=50%25#top',
    '/authentication/login?redirect_uri=/dashboard/settings?a=1%26b=50%2525%23top',
  ],
  ['/authentication/reset-password?token=t', '/authentication/reset-password?token=t'],
  ['/login', '/login'],
  ['/?utm_source=mail', '/?utm_source=mail'],
])('a guest opens %s at %s', (path, link) => {
  expect(open(`${baseUrl}${path}`)).toBe(link);
});

it('keeps the secrets of a login out of the login page', () => {
  expect(open('tarvelino://authentication?code=secret')).toBe('/authentication/login');
});

// Names are compared decoded, so "%73end" counts as "send". A login's target is encoded anew only
// if something was taken out of it, which is why the last case keeps its exact form.
it.each([
  ['/merchant/inbox/1/draft?send=1', '/merchant/inbox/1/draft'],
  ['/merchant/inbox/1/draft?a=1&%73end=1&b', '/merchant/inbox/1/draft?a=1&b'],
  ['/login?redirect_uri=/merchant/inbox/1/draft?send=1', '/login?redirect_uri=%2Fmerchant%2Finbox%2F1%2Fdraft'],
  ['/login?redirect_uri=%2Fdraft%3Fa%3D1%26send%3D1', '/login?redirect_uri=%2Fdraft%3Fa%3D1'],
  ['/login?redirect_uri=%2Fdraft%3Fa%3D1', '/login?redirect_uri=%2Fdraft%3Fa%3D1'],
])('%s sends no quote by itself', (path, link) => {
  expect(open(`${baseUrl}${path}`, true)).toBe(link);
});
