/*
 * Checks the path helpers from route keys down to single query parameters, and the two link
 * patterns. The expected texts fix details that callers can notice, such as separators, the order
 * of parameters and which values are encoded.
 */
import { List, Map } from '@/services/collections/immutable';
import { getLoginPath, getPath, isPublicPath, type RouteKey } from './getPath';
import { routes } from './routes';
import { matchAll, urlPattern, urlPatternStrict } from './urlPatterns';
import { appendQueryParam, buildUrl, getQueryParams } from './urls';

describe('getPath', () => {
  // "constructor" must not be found through the prototype, hence the own-property lookup in
  // `getPath`. 'PUBLIC' gives an empty path, which is a valid piece and not a missing one. In the
  // signup row a "?" is still in the address after filling, so the query is joined with "&";
  // `getQueryParams` skips the empty piece this makes.
  test.each<[RouteKey, Parameters<typeof getPath>[1], string]>([
    [
      'DASHBOARD.CUSTOMER.REQUEST.QUOTE.DETAILS',
      { params: { requestId: 12, quoteId: 34 } },
      '/dashboard/customer/requests/12/quotes/34/details',
    ],
    ['DASHBOARD.SETTINGS', {}, '/dashboard/settings'],
    ['PUBLIC', {}, ''],
    ['PUBLIC.SEARCH.REQUEST_CHECKOUT', {}, '/search/tags/:tagUuid/requests/:requestUuid/checkout'],
    // Not in the tree, but its last segment has a piece of its own.
    ['DASHBOARD.MERCHANT.QUOTE', { params: { quoteId: 7 } }, '/dashboard/merchant/quotes/7'],
    ['REQUEST_MAKER.TAG', {}, '/request-maker/tag'],
    ['REQUEST_MAKER.constructor', {}, '/no-such-screen'],
    [
      'SIGNUP.WITH_CATEGORY',
      { params: { subscriptionCategorySlug: 'plumbers' }, query: { a: 1 } },
      '/signup/merchant/plumbers?&a=1',
    ],
  ])('%s', (key, options, path) => expect(getPath(key, options)).toBe(path));

  test('an unknown group is a fault of the caller', () => {
    // Only segments before the last one throw. An unknown last segment gives '/no-such-screen'
    // instead.
    expect(() => getPath('REQUEST_MAKER.NOWHERE.STEP')).toThrow('no group "NOWHERE"');
  });

  test('every group has a path of its own', () => {
    // Lists groups as well as screens, since a group's key is a valid route key too.
    const keysOf = (group: object, prefix = ''): string[] =>
      Object.entries(group).flatMap(([segment, node]) => [
        prefix + segment,
        ...(typeof node === 'string' ? [] : keysOf(node, `${prefix}${segment}.`)),
      ]);
    const keys = keysOf(routes);
    expect(keys).toHaveLength(203);
    expect(keys.map((key) => getPath(key as RouteKey))).not.toContain('/no-such-screen');
  });
});

test('the login leads back to the wanted screen, and guests may open it', () => {
  expect(getLoginPath('DASHBOARD.SETTINGS')).toBe('/login?redirect_uri=/dashboard/settings');
  // The query is cut off before the lookup, and the rest must equal a public path in full; a
  // longer path below one doesn't count.
  expect(isPublicPath(getLoginPath('DASHBOARD.SETTINGS'))).toBe(true);
  expect(isPublicPath('/authentication/login/extra')).toBe(false);
  expect(isPublicPath('')).toBe(false);
});

describe('buildUrl', () => {
  // "$&" comes out literally because placeholders are filled by a function, not a replacement
  // text. ":80" looks like a placeholder but has no value, so it stays. Undefined values are
  // skipped while null is written, and an empty list leaves just the "?" that was put before it.
  test.each<[string, Parameters<typeof buildUrl>[0], string]>([
    ['a parameter under its lower-case name', { url: '/:requestUuid', params: { requestuuid: 1 } }, '/1'],
    ['a port is no parameter', { url: 'http://a.it:80/:id', params: Map({ id: '$&' }) }, 'http://a.it:80/$&'],
    ['the anchor last', { url: '/a', query: { b: 1 }, anchor: 'c' }, '/a?b=1#c'],
    ["the address's own anchor last", { url: '/a#c', query: { b: 1 } }, '/a?b=1#c'],
    [
      'values of every kind',
      { url: '/p', query: { a: 'x y', b: [1, 2], c: { d: 1 }, e: null, f: undefined, g: false } },
      '/p?a=x y&b[]=1&b[]=2&c=%7B%22d%22%3A1%7D&e=null&g=false',
    ],
    [
      'immutable ones too',
      { url: '/p', query: Map({ b: List([1]), c: Map({ d: 1 }) }) },
      '/p?b[]=1&c=%7B%22d%22%3A1%7D',
    ],
    ['an empty list', { url: '/p', query: { a: [] } }, '/p?'],
  ])('%s', (_name, parts, url) => expect(buildUrl(parts)).toBe(url));

  test('encodes what leaves the app', () => {
    const parts = { url: 'https://a.it/:id', params: { id: '../x' }, query: { 'page[limit]': 'a&b', c: ['#'] } };
    // The encoder is applied to values alone, so the brackets in "page[limit]" survive.
    expect(buildUrl(parts, encodeURIComponent)).toBe('https://a.it/..%2Fx?page[limit]=a%26b&c[]=%23');
  });

  test('the first value of a key wins', () => {
    expect(appendQueryParam({ key: 'a', value: 2, url: '/x?b&a=1' })).toBe('/x?b&a=1');
    // "b" isn't found inside "ab", because a name must directly follow "?" or "&".
    expect(appendQueryParam({ key: 'b', value: 2, url: '/x?ab=1' })).toBe('/x?ab=1&b=2');
  });
});

// Reading differs from appending: the last value of a repeated key wins. Whatever follows a second
// "=" or a second "?" is dropped, and "+" isn't turned into a space.
test.each([
  ['/x?a=1&b&c=%20d', { a: '1', b: '1', c: ' d' }],
  ['/x?a=b=c&d=1+1', { a: 'b', d: '1+1' }],
  ['/x?a=1&a=2?b=2', { a: '2' }],
  ['/x?&a=%E0%A4%A', { a: '%E0%A4%A' }],
  ['/x', {}],
])('reads the query of %s', (url, params) => expect(getQueryParams(url)).toEqual(params));

test('tells web links from other texts', () => {
  const links = ['tarvelino.it', 'www.tarvelino.it', 'HTTPS://tarvelino.it/a', 'a/b'];
  // The long text ends in a space, so the pattern tries one dot after another as its split before
  // it refuses.
  const others = ['www', 'tarvelino.', 'http://tarvelino', 'ftp://a.it', 'http://a.it:80', `${'a.'.repeat(5000)} `];
  // One comparison covers both lists, since a link that is refused and another text that passes
  // would each change the result.
  expect([...links, ...others].filter((text) => urlPattern.test(text))).toEqual(links);
});

test('finds the links in a text', () => {
  const text = 'Vedi www.a.it/b, http://c.it:80 o HTTPS://d.it. Grazie www.e.it.';
  // The port is cut off at its colon, and a dot before a space or the end of the text stays
  // outside the link.
  expect(matchAll(urlPatternStrict)(text).map(([link]) => link)).toEqual([
    'www.a.it/b',
    'http://c.it',
    'HTTPS://d.it',
    'www.e.it',
  ]);
});
