/*
 * Checks the finders on three quotes sorted from newest to oldest, two of them created at the same
 * moment.
 */
import { List, Map } from './collections';
import { findByIds, findByNext, findByPrev } from './finders';

const quote = (id: string, createdAt: string) => Map({ createdAt, id });
const newest = quote('3', '2019-03-05T12:00:00Z');
const twin = quote('2', '2019-03-05T12:00:00Z');
const oldest = quote('1', '2019-03-05T09:00:00Z');
const quotes = List([newest, twin, oldest]);

it('finds the neighbours of a quote in a list from newest to oldest', () => {
  // `newest` is as old as `twin`, and only strictly older quotes match, so it is passed over.
  expect(quotes.find(findByNext(twin))).toBe(oldest);
  expect(quotes.findLast(findByPrev(twin))).toBe(newest);
  expect(quotes.find(findByNext(oldest))).toBeUndefined();
  // Both upper quotes match; `findLast` picks the nearer one.
  expect(quotes.findLast(findByPrev(oldest))).toBe(twin);
});

it('finds by ids, strictly', () => {
  // The number 3 doesn't find the quote whose id is the text '3'.
  expect(quotes.filter(findByIds(['1', 3])).toArray()).toEqual([oldest]);
});
