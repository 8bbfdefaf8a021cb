/*
 * Checks how addresses are read into records and rebuilt as text, and how a screen reads the
 * parameters of its location. The tables call plain functions and compare whole results. The last
 * test mounts hooks under an in-memory router, whose initial entry supplies the query.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { t } from '../codecs/t';
import { weakUnion } from '../codecs/unions';
import { MemoryRouter } from './router';
import { addQueryParams, fillPathParams, getQueryParams, removeQueryParams } from './urls';
import { useOptionalQueryParam, useQueryParam } from './useQueryParams';

// A repeated name keeps its last value, and a broken escape such as "%zz" stays as written instead
// of throwing.
test.each([
  ['/a?x=1&x=2', { x: '2' }],
  ['/a?q=a+b%21', { q: 'a b!' }],
  ['/a?x=1?y=2', { x: '1' }],
  ['/a?x=1#top', { x: '1' }],
  ['/a?bad=%zz', { bad: '%zz' }],
  ['/a?', {}],
  ['/a', {}],
])('reads %s', (url, expected) => expect(getQueryParams(url)).toEqual(expected));

// The member runs to the last bracket, so `f[x][y]` gives the single member "x][y". When plain and
// grouped forms share a name, the later one replaces the earlier.
test.each([
  ['/a?filter[tag]=a&filter[zone]=b', { filter: { tag: 'a', zone: 'b' } }],
  ['/a?f[x][y]=1', { f: { 'x][y': '1' } }],
  ['/a?f=1&f[x]=2', { f: { x: '2' } }],
  ['/a?f[x]=2&f=1', { f: '1' }],
])('groups %s', (url, expected) => expect(getQueryParams(url, { objectParams: true })).toEqual(expected));

test('names in a link never reach what all objects inherit', () => {
  // In an ordinary object, `__proto__` would yield the shared prototype as an existing group, and
  // x would be written into it.
  const record = getQueryParams('/a?__proto__[x]=1&constructor[prototype]=2', { objectParams: true });
  expect(Object.keys(record)).toEqual(['__proto__', 'constructor']);
  expect(({} as Record<string, unknown>).x).toBeUndefined();
});

// A repeated name collapses into its first position: page=1&page=0 becomes one page=2 ahead of
// a=b. In a path, "$&" stays literal because the replacement comes from a function.
test.each([
  [addQueryParams({ page: 2 })('/list?page=1&page=0&a=b'), '/list?page=2&a=b'],
  [addQueryParams({ q: 'a b&c' })('/list'), '/list?q=a+b%26c'],
  [addQueryParams({})('/list?'), '/list'],
  [addQueryParams({ page: 2 })('/list?a=b#top'), '/list?a=b&page=2#top'],
  [removeQueryParams(['quoteCreated'])('/q/1?quoteCreated=1'), '/q/1'],
  [removeQueryParams(['quoteCreated'])('/q/1?quoteCreated=1&a=b'), '/q/1?a=b'],
  [removeQueryParams(['quoteCreated'])('?a=b&quoteCreated=1'), '?a=b'],
  [fillPathParams('/quotes/:quoteUuid/:other', { quoteUuid: '$& 42' }), '/quotes/$& 42/:other'],
])('writes %s', (built, expected) => expect(built).toBe(expected));

test('a parameter of the location is decoded; a refused one counts as missing', async () => {
  const refusal = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const wrapper = ({ children }: PropsWithChildren) => (
    <MemoryRouter initialEntries={['/a?send=1&page=x&empty=']}>{children}</MemoryRouter>
  );
  // The codecs are made inside the callback, so another render would decode again; the single
  // logged refusal below counts on one render. The absent "none" returns before its codec is
  // asked, hence no fallback.
  const { result } = await renderHook(
    () => ({
      send: useQueryParam('send', t.literal('1')),
      page: useOptionalQueryParam('page', t.literal('1')),
      none: useOptionalQueryParam('none', weakUnion([t.string], 'fallback')),
    }),
    { wrapper },
  );
  expect(result.current).toEqual({ send: '1', page: undefined, none: undefined });
  expect(refusal).toHaveBeenCalledTimes(1);
  // An empty text satisfies the codec but is falsy, so the strict hook throws during rendering.
  await expect(renderHook(() => useQueryParam('empty', t.string), { wrapper })).rejects.toThrow(
    'The query param "empty" is missing or empty.',
  );
  refusal.mockRestore();
});
