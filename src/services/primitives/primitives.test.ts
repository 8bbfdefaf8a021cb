/*
 * Tests the text and number helpers by their edge cases: what they do with empty, unreadable or
 * out-of-range input and which way they round. Tables of cases serve where one function or one
 * kind of result is checked repeatedly.
 */
import * as number from './number';
import * as text from './text';

test('base64 carries any text', () => {
  for (const value of ['', 'Hi', 'perché 🛠️ ÿÿ>>??']) {
    const encoded = text.btoa(value);
    expect(text.atob(encoded)).toBe(value);
    // Swaps in the URL alphabet and drops the padding; both forms must decode to the same text.
    expect(text.atob(encoded.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', ''))).toBe(value);
  }
  // Five characters leave a remainder of 1 when divided by 4, and a lone base64 character holds
  // six bits, too few for a byte.
  expect(() => text.atob('abcde')).toThrow('No printable character found for base64 text `e`');
});

test.each([
  ['Pulizie & Sgombero Ü', 'pulizie-and-sgombero-u'],
  ['  --a--  ', 'a'],
  ['Straße', 'strase'],
  ['L’œuvre: φ (2/3)', 'l-ouvre-2-3'],
])('the slug of "%s" is "%s"', (name, slug) => {
  // The "&" first becomes "-and-" between hyphens that were spaces, and the runs of hyphens then
  // shrink to one. A letter without a replacement, such as "φ", turns into a hyphen.
  expect(text.slugify(name)).toBe(slug);
});

test.each([
  [10, 'hello world foo', 'hello'],
  [11, 'hello world foo', 'hello world'],
  [4, 'wonderful', ''],
  [20, 'hello world foo', 'hello world foo'],
])('cut at %i, "%s" becomes "%s"', (length, value, cut) => {
  // The cut falls at the last space up to the given index. The spaces stand at 5 and 11, so 10
  // leaves "hello" and 11 still keeps "world"; a word without a space before the limit vanishes.
  expect(text.truncatePreservingWholeWords(length)(value)).toBe(cut);
});

test('white space', () => {
  expect(text.normalizeWhitespaces('a \n \n\r\n b\nc')).toBe('a\n\nb\nc');
  expect(text.nl2s('  a \n\t b ')).toBe('a b');
  expect(text.nl2br('a\r\nb\n\rc\rd\ne')).toBe('a<br>b<br>c<br>d<br>e');
});

test('first letters', () => {
  expect(text.acronym()('bed-and-breakfast room')).toBe('babr');
  // Two spaces enclose an empty word, which adds nothing but its separator.
  expect(text.acronym('.')('Anna  Verdi')).toBe('A..V');
  expect(text.shorten('Rossi')).toBe('R.');
  expect(text.shorten(undefined)).toBeUndefined();
});

test('numbers in texts', () => {
  expect(text.toFloat(null)(' 12.5e1 kg')).toBe(125);
  expect(text.toFloat(null)('kg')).toBeNull();
  expect(text.toInt(16)(0)('ff.8')).toBe(255);
  expect(text.toInt(10)(0)('')).toBe(0);
});

test.each([
  ['the next step', number.ceil(5)(12), 15],
  ['a step that is reached', number.ceil(5)(15), 15],
  ['no step', number.ceil(0)(12.3), 12.3],
  ['halves go up', number.round(5)(-2.5), -0],
  ['cents drop a fraction first', number.toCents()(12.99), 1200],
  ['cents of a text', number.toCents()('7'), 700],
  ['cents of no number', number.toCents()('abc'), 0],
  ['currency', number.toCurrency(5), '0.05'],
  ['halfway', number.getPercentage({ min: 10, max: 20 })(15), 50],
  ['not begun', number.getPercentage({ min: 10, max: 20 })(5), 0],
  ['past the end', number.getPercentage({ min: 10, max: 20 })(25), 100],
  ['no way to go', number.getPercentage({ min: 20, max: 10 })(5), 100],
  ['at the limit', number.limit(99)(99), 99],
  ['over the limit', number.limit(99)(100), '99+'],
])('%s', (_, result, expected) => {
  // The comparison tells -0 from 0: -2.5 / 5 is -0.5, which rounds up to -0.
  expect(result).toBe(expected);
});

test('a step must be greater than zero', () => {
  expect(() => number.round(0)).toThrow('step must be greater than zero.');
});
