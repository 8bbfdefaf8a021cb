/*
 * Compares pairs of immutable collections that hold plain data. Nested content decides, but so do
 * the kind of container and, between ordered maps, the order of keys.
 */
import { List, Map, OrderedMap } from 'immutable';
import { isSame } from './isSame';

/**
 * Both values differ only inside, so isSame has to descend.
 */
const record = (value: unknown) => Map({ a: List([value]) });

it.each([
  [record({ b: [1, null] }), record({ b: [1, null] }), true],
  [record({ b: [1, null] }), record({ b: [1] }), false],
  [record({ b: undefined }), record({ c: undefined }), false],
  [record([]), record({}), false],
  [record({}), record(Map()), false],
  [record(null), record({}), false],
  [Map({ a: {} }), Map({ b: {} }), false],
  [OrderedMap({ a: {}, b: {} }), OrderedMap({ a: {}, b: {} }), true],
  [OrderedMap({ a: {}, b: {} }), OrderedMap({ b: {}, a: {} }), false],
])('%j and %j: %s', (value, other, expected) => {
  expect(isSame(value, other)).toBe(expected);
});
