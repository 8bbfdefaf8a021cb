/*
 * Merges different news into one known record and checks both the result and that equal news makes
 * no new object.
 */
import { fromJS } from 'immutable';
import { deepMerge } from './deepMerge';

const known = {
  name: 'Rossi',
  phone: { number: '06', verified: true },
  services: [{ id: '1', name: 'Idraulico' }, 'b'],
};

// In the second case id 2 lands on the entry of id 1 and keeps its name, since position counts and
// not the id.
it.each([
  ['maps key by key', { phone: { verified: false } }, { ...known, phone: { number: '06', verified: false } }],
  [
    'lists by position, with the old tail',
    { services: [{ id: '2' }] },
    { ...known, services: [{ id: '2', name: 'Idraulico' }, 'b'] },
  ],
  ['longer lists to their end', { services: ['a', 'b', 'c'] }, { ...known, services: ['a', 'b', 'c'] }],
  ['other values by replacing them', { phone: null }, { ...known, phone: null }],
])('merges %s', (_, incoming, merged) => {
  expect(deepMerge(fromJS(known), fromJS(incoming)).toJS()).toEqual(merged);
});

it('gives back the same object when it learns nothing new', () => {
  const old = fromJS(known);
  // The second `fromJS` builds separate objects, so the values themselves must be compared.
  expect(deepMerge(old, fromJS(known))).toBe(old);
});
