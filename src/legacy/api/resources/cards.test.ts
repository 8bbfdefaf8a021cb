/*
 * Runs card answers through the decoder and then the mapper of `./cards` to pin when a card counts
 * as expired, how its hash reads and which answers are refused. A refused answer reads as
 * undefined.
 */
import { isRight } from '@/services/codecs/either';
import { makeCreateCardDecoder, makeCreateCardMapper } from './cards';

const card = {
  brand: 'Visa',
  expiringMonth: '12',
  expiringYear: '2030',
  id: 'card-1',
  last4Digits: '4242',
  name: 'Carla Neri',
  primary: true,
};

const read = (answer: object) => {
  const result = makeCreateCardDecoder().decode(answer);
  return isRight(result) ? makeCreateCardMapper()(result.right).toJS() : undefined;
};

// Puts the real clock back, so that the time set for one case doesn't leak into the next.
afterEach(() => jest.useRealTimers());

// Month 11 is December in `Date`, so a card for 12/2030 turns at local midnight of 1 January 2031.
// The two cases lie one millisecond apart.
it.each([
  ['the last instant of its month', new Date(2030, 11, 31, 23, 59, 59, 999), false],
  ['the first instant after it', new Date(2031, 0, 1), true],
])('tells at %s whether a card has expired', (_, now, expired) => {
  jest.useFakeTimers({ now });
  expect(read(card)).toEqual({ ...card, expired, hash: 'visa-12-2030-4242' });
});

it('refuses brands that the app has no picture of, and drops what it does not know', () => {
  expect(read({ ...card, brand: 'Amex' })).toBeUndefined();
  expect(read({ ...card, brand: 'Unknown', issuer: 'Banca' })).not.toHaveProperty('issuer');
});
