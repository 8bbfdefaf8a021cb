/*
 * Fixes the output of the text helpers, above all for whitespace, cuts, initials and marked terms.
 */
import { acronym, highlight, merge, nl2br, nl2s, slugify, trim, truncate } from './text';

it.each([
  ['strips the ends', '  a  b\n', 'a  b'],
  ['keeps one line break', 'a \n b', 'a \n b'],
  ['leaves one blank line of many', 'a \n\n \t\n\n b', 'a\n\nb'],
  ['has nothing of what is no text', 12, ''],
])('trim %s', (_, value, trimmed) => {
  expect(trim(value)).toBe(trimmed);
});

// By words, 'uno' and 'due' add up to 6 and both fit. After 'lunghissimo' the running total is
// beyond 5 already, so the short 'di' is not picked up, and an empty cut gets no dots.
it.each<[Parameters<typeof truncate>, string]>([
  [['uno due tre', 20], 'uno due tre'],
  [['precipitoso', 5], 'preci...'],
  [['precipitoso', 5, true], ''],
  [['uno due tre', 6, true], 'uno due...'],
  [['lunghissimo di te', 5, true], ''],
  [['uno'], ''],
])('truncate%j is "%s"', (parameters, cut) => {
  expect(truncate(...parameters)).toBe(cut);
});

it('takes initials from ASCII letters only', () => {
  // É separates like a blank, which leaves 'lite' with the initial 'l'.
  expect(acronym('Élite Casa')).toBe('lC');
  expect(acronym('Mario  Rossi', '.')).toBe('M..R');
});

it('marks a term where a word begins with it, and takes no part of it for a pattern', () => {
  expect(highlight('Idraulico o supeR idra', 'IDRA')).toBe('<strong>Idra</strong>ulico o supeR <strong>idra</strong>');
  expect(highlight('superidra', 'idra')).toBe('superidra');
  // The dot is escaped, so 'a.c' does not match 'abc'.
  expect(highlight('abc a.c', 'a.c')).toBe('abc <strong>a.c</strong>');
});

it('reduces and joins texts', () => {
  expect(slugify('Pulizia -- casa!')).toBe('pulizia-casa-');
  expect(nl2s(' a\n\n\tb ')).toBe('a b');
  expect(nl2br('a\r\nb\n\rc\rd\ne')).toBe('a<br>b<br>c<br>d<br>e');
  expect(merge(['a', '', undefined, 'b'], ', ')).toBe('a, b');
});
