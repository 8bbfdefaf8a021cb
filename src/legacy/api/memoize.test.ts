/*
 * Covers when `memoize` runs the operation again: after eviction, expiry or an error.
 */
import { memoize } from './memoize';

it('keeps the latest results, by their arguments', () => {
  const double = jest.fn((value: number) => value * 2);
  const remembered = memoize({ cacheSize: 2 })(double);
  // With room for two, 3 pushes out 1; the second 2 is still known, and the last 1 is calculated
  // anew.
  expect([1, 2, 1, 3, 2, 1].map((value) => remembered(value))).toEqual([2, 4, 2, 6, 4, 2]);
  expect(double.mock.calls.flat()).toEqual([1, 2, 3, 1]);
});

it('forgets what has expired, and never keeps an error', () => {
  jest.useFakeTimers();
  const load = jest
    .fn(() => 'loaded')
    .mockImplementationOnce(() => {
      throw new Error('no');
    });
  const remembered = memoize({ expiresInMilliseconds: 1000 })(load);
  expect(remembered).toThrow('no');
  expect([remembered(), remembered()]).toEqual(['loaded', 'loaded']);
  jest.advanceTimersByTime(1000);
  // At exactly 1000 ms the entry has expired, which makes the third call after the error and the
  // first load.
  remembered();
  expect(load).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
