/*
 * Gives tests a locale that they set themselves: both questions read `localeFake` at the moment of
 * the call.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Locale } from './types';

export const localeFake = settable(() => ({ country: 'IT' as string | null, timeZone: 'Europe/Rome' }));

export const locale: Fake<Locale> = {
  country: operation(() => localeFake.country),
  timeZone: operation(() => localeFake.timeZone),
};
