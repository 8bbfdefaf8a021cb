/*
 * Checks `readImports` against a table of sources, one for each way of writing an import. Each
 * source must give exactly one import, equal to a base object with a few fields replaced. A
 * separate test covers the word inside a comment and a string, which must give none.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { readImports } from './readImports.ts';

const value = { from: 'm', isLazy: false, isType: false };
const type = { ...value, isType: true };
const lazy = { ...value, isLazy: true, names: ['everything'] };

/**
 * A type marked inside the braces is dropped from the names, while `import type { A }` keeps A,
 * because there the whole statement is about types.
 */
const cases: ReadonlyArray<[source: string, expected: object]> = [
  ["import 'm'", { ...value, names: [] }],
  ["import {\n  a, // it's a comment\n  b as c,\n} from 'm'", { ...value, names: ['a', 'b'] }],
  ['import { type A, b } from "m"', { ...value, names: ['b'] }],
  ["import { type A } from 'm'", { ...type, names: [] }],
  ["import type { A } from 'm'", { ...type, names: ['A'] }],
  ["import * as all from 'm'", { ...value, names: ['everything'] }],
  ["import whole from 'm'", { ...value, names: ['everything'] }],
  ["import whole = require('m')", { ...value, names: ['everything'] }],
  ["export { a as b, type A } from 'm'", { ...value, names: ['a'] }],
  ["export * from 'm'", { ...value, names: ['everything'] }],
  ["export type * from 'm'", { ...type, names: ['everything'] }],
  ["const load = () => import('m')", lazy],
  ["const { a } = require('m')", lazy],
  ["const load = (name) => import('./' + name)", { ...lazy, from: './…' }],
  ["let a: import('m').A", { ...type, names: ['everything'] }],
];

for (const [source, expected] of cases) {
  // The source is also the test's name. Comparing with a list of one makes a surplus import fail,
  // too.
  test(source, () => assert.deepEqual(readImports(source), [expected]));
}

test('a text and a comment import nothing', () => {
  assert.deepEqual(readImports("// import 'm'\nexport const a = \"import 'm'\";"), []);
});
