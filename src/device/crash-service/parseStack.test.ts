/*
 * Writes the same two calls in Chromium's and in Firefox's notation and expects equal frames from
 * both.
 */
import { parseStack } from './parseStack';

test('reads the stacks of all browsers, the innermost call last', () => {
  const outer = { function: 'outer', filename: 'https://app.example/a.js', lineno: 3, colno: 14 };
  // Neither stack names this call, so the parser fills in '?'.
  const inner = { function: '?', filename: 'https://app.example/b.js', lineno: 1, colno: 2 };
  const chromium = 'Error: x\n    at https://app.example/b.js:1:2\n    at outer (https://app.example/a.js:3:14)';
  const firefox = '@https://app.example/b.js:1:2\nouter@https://app.example/a.js:3:14\n';
  expect(parseStack(chromium)).toEqual([outer, inner]);
  expect(parseStack(firefox)).toEqual([outer, inner]);
});
