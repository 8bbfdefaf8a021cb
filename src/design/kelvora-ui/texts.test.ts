/*
 * Checks by plain function calls how texts are cut into styled spans, how ratings and review
 * counts are written, and how many footer links a country gets.
 */
import { countries } from '@/services/localization/countries';
import { spansOf } from '../shared/MarkdownText';
import { formatRating } from '../shared/Star';
import { footerColumnsOf, legalLinksOf } from './footerLinks';
import { countOf, ratingLabelOf, starOf } from './Rating';

// An outer mark keeps the marks inside it as plain text, and a bold mark with nothing in it stays
// as written.
test.each([
  ['fino a **5 preventivi** e _gratis_', 'regular:fino a |bold:5 preventivi|regular: e |italic:gratis'],
  ['~a **b** c~', 'underline:a **b** c'],
  ['****', 'regular:****'],
  ['**a\nb**', 'regular:**a\nb**'],
])('%s', (text, spans) => {
  expect(
    spansOf(text)
      .map(({ type, value }) => `${type}:${value}`)
      .join('|'),
  ).toBe(spans);
});

// 4.74 and 4.75 stand on either side of the step from a half to a full fifth star. 4.35 has to
// give 4.4, which a bare `toFixed(1)` misses, as the number is stored slightly below 4.35.
test.each([
  [3.7, '3.7', 'good', 'full full full half empty'],
  [4.74, '4.7', 'maximum', 'full full full full half'],
  [4.75, '4.8', 'maximum', 'full full full full full'],
  [4.35, '4.4', 'great', 'full full full full half'],
  [3.4, '3.4', undefined, 'full full full half empty'],
])('a rating of %d', (rating, value, label, stars) => {
  expect(formatRating(rating)).toBe(value);
  expect(ratingLabelOf(rating)?.split('.').at(-1)).toBe(label);
  expect([1, 2, 3, 4, 5].map((place) => starOf(place, rating)).join(' ')).toBe(stars);
});

// Counts are cut downwards, so 19876 gives 19000+ and not 20000.
test.each([
  [1000, '1000'],
  [1234, '1200+'],
  [19876, '19000+'],
])('%d reviews', (count, text) => expect(countOf(count)).toBe(text));

test('the footer has the links that each country needs', () => {
  const counts = countries.map((country) => [
    country,
    footerColumnsOf(country)[0]?.links.length,
    legalLinksOf(country).length,
  ]);
  expect(counts).toEqual([
    ['AT', 5, 4],
    ['CH', 5, 4],
    ['DE', 6, 4],
    ['ES', 6, 3],
    ['FR', 6, 3],
    ['IT', 7, 3],
  ]);
});
