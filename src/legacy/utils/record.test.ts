/*
 * Checks how deep trimming reaches and which falsy values pruning spares.
 */
import { List } from 'immutable';
import { pruneFalsyKeys, trimValues } from './record';

it('trims texts in nested records and lists, and touches nothing else', () => {
  const date = new Date();
  // A List is no plain record, so its ' a ' must keep its blanks.
  const list = List([' a ']);
  expect(trimValues({ a: ' b ', c: [' d ', { e: 'f ' }], date, list, n: 1, z: null })).toEqual({
    a: 'b',
    c: ['d', { e: 'f' }],
    date,
    list,
    n: 1,
    z: null,
  });
});

it('prunes what is empty but keeps what is false', () => {
  expect(pruneFalsyKeys({ a: false, b: 0, c: '', d: null, e: 'e' })).toEqual({ a: false, e: 'e' });
});
