/*
 * Pins down how numbers are read from texts, rounded, capped and written as money, chiefly at the
 * edges.
 */
import { Map } from 'immutable';
import { fromCents, toCents, toCurrency, toLocaleString } from './money';
import { isNumberInteger, limit, round, toFloat, toInt } from './number';

it('reads the number that a text begins with', () => {
  expect(toInt(' 12abc')).toBe(12);
  expect(toInt('abc')).toBeNaN();
  expect(toInt(undefined, 10, 0)).toBe(0);
  expect(toFloat('45.46 N')).toBe(45.46);
  expect(toFloat(null)).toBeUndefined();
});

// The value is compared with its floor: '' becomes 0 and infinity is its own floor, so both pass.
// 'tre' becomes NaN, which equals nothing.
it.each([
  ['', true],
  ['3.5', false],
  ['tre', false],
  [Number.POSITIVE_INFINITY, true],
  [true, false],
])('knows whether %j is whole', (value, whole) => {
  expect(isNumberInteger(value)).toBe(whole);
});

it('rounds to a step, halves upwards', () => {
  // 3.25 is 6.5 steps of 0.5, which round to 7 and give 3.5; -2.5 goes up to -2, not away from
  // zero.
  expect([round(3.25, 0.5), round(-2.5)]).toEqual([3.5, -2]);
  expect(() => round(1, 0)).toThrow('step must be greater than zero.');
});

it('limits a counter', () => {
  expect([limit(99), limit('120'), limit(12, 9)]).toEqual([99, '99+', '9+']);
});

it('writes amounts of cents', () => {
  expect([toCurrency(1250), toCurrency(5), toCurrency(100.5), toCurrency(-1250)]).toEqual([
    '12.50',
    '0.05',
    '1.01',
    '-12.50',
  ]);
  expect([toCents('12.90'), fromCents(1250), fromCents(null)]).toEqual([1200, 12.5, 0]);
  const i18n = Map({ country: 'IT', currency: Map({ code: 'EUR' }), language: Map({ current: 'it' }) });
  // The thousands separator is optional in the pattern, and `\s` also admits a no-break space
  // before the euro sign.
  expect(toLocaleString(123450, i18n)).toMatch(/^1\.?234,50\s€$/);
});
