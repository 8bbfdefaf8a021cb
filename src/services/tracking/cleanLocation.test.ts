/*
 * Pins down which parts of an address are emptied and which must come through unchanged, down to
 * their encoding.
 */
import { cleanLocation, cleanUrl } from './cleanLocation';

const redirectTo = (url: string) => `/authentication/login?redirect_uri=${encodeURIComponent(url)}&page=2`;

// `S` marks a secret. Nested redirect addresses are decoded, cleaned and encoded again at each
// level. The last one ends in a lone `%`, which can't be decoded, so its whole value goes.
it.each([
  ['/authentication/reset-password?token=S?S&page=2#top', '/authentication/reset-password?token=&page=2#top'],
  ['tarvelino://authentication?code=S&state=%7B%22a%22%3A1%7D', 'tarvelino://authentication?code=&state='],
  [
    'https://www.tarvelino.it/authentication/autologin/S?next=1',
    'https://www.tarvelino.it/authentication/autologin/?next=1',
  ],
  ['/login?redirect_uri=/requests/1?altk=S&page=2', '/login?redirect_uri=/requests/1?altk=&page=2'],
  [redirectTo('/requests?page=1&altk=S%26S#a'), redirectTo('/requests?page=1&altk=#a')],
  [redirectTo(redirectTo('/authentication/autologin/S')), redirectTo(redirectTo('/authentication/autologin/'))],
  ['/login?redirect_uri=%2Frequests%3Faltk%3DS%', '/login?redirect_uri='],
])('empties the secrets of %s', (url, cleaned) => {
  expect(cleanUrl(url)).toBe(cleaned);
});

// `postcode` and `tokens` only contain a secret's name. The redirect address keeps its lower-case
// `%2f`, which encoding it again would turn into `%2F`.
it.each(['/requests?postcode=20100&tokens=1&q=a+b%20c&redirect_uri=%2fa%3Fb+c', '/authentication/autologin'])(
  'leaves %s as it is',
  (url) => {
    expect(cleanUrl(url)).toBe(url);
  },
);

it('cleans each part of a location', () => {
  expect(
    cleanLocation({ hash: '#id_token=S&x=1', pathname: '/authentication/autologin/S', search: '?altk=S' }),
  ).toEqual({
    hash: '#id_token=&x=1',
    pathname: '/authentication/autologin/',
    search: '?altk=',
  });
});
