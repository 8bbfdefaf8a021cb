/*
 * Pins the moment at which `getBearer` stops handing out a stored token and tries to renew it.
 */
import { storeLogin } from '@/testing/storedLogin';
import { getBearer } from './tokenSession';

it('gives a token until the moment of its end, not until that second is over', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_900_000_000_900);
  const dispatch = jest.fn().mockResolvedValue({ ok: false });
  // 0.05 seconds are 50 ms, so the token ends at ...950, within the second in which the clock
  // starts.
  storeLogin({ expiresIn: 0.05 });
  expect(await getBearer(dispatch)).toBe('access-1');
  clock.mockReturnValue(1_900_000_000_950);
  expect(await getBearer(dispatch)).toBeUndefined();
  // The one call is the refused renewal; the first `getBearer` asked nobody.
  expect(dispatch).toHaveBeenCalledTimes(1);
  clock.mockRestore();
});
