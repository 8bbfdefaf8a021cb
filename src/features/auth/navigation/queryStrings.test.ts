/*
 * Pins down how parameters are written into a location and read back from one.
 */
import { mergeQueryParams } from './mergeQueryParams';
import { parseAnswer, parseQueryString } from './parseQueryString';

// A replaced name keeps its place and new ones go to the end, before the anchor. Values that
// aren't replaced stay unencoded as they were, so `ab==` survives: a pair is split at its first
// "=".
it.each([
  [{ error: 'nonce_mismatch' }, '/login', '/login?error=nonce_mismatch'],
  [{}, '/login', '/login?'],
  [{ platform: undefined }, '/login?a', '/login?a='],
  [{ state: '{"a":"b&c=d"}' }, '/x', '/x?state=%7B%22a%22%3A%22b%26c%3Dd%22%7D'],
  [{ platform: 'ios', 2: 'two' }, '/x?platform=android&b=%20&b=c', '/x?platform=ios&b=c&2=two'],
  [{ platform: 'ios' }, '/x?token=ab==&url=/y?z', '/x?token=ab==&url=/y?z&platform=ios'],
  [{ platform: 'ios' }, '/x#/sheet', '/x?platform=ios#/sheet'],
])('merges %j into %s', (parameters, location, merged) => {
  expect(mergeQueryParams(parameters)(location)).toBe(merged);
});

// parseQueryString ignores the anchor; parseAnswer lets it win.
it('reads a query, or that of an address, and an answer in its anchor', () => {
  expect(parseQueryString('')).toEqual({});
  expect(parseQueryString('?a=1&b=%20c?&a=2')).toEqual({ a: '2', b: ' c?' });
  expect(parseQueryString('tarvelino://authentication?code=c#x=1')).toEqual({ code: 'c' });
  expect(parseAnswer('?error=a&b=1#error=b')).toEqual({ b: '1', error: 'b' });
});
