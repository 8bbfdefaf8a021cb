/*
 * Answers from the first locale and the first calendar that the device lists.
 */
import { getCalendars, getLocales } from 'expo-localization';
import type { Locale } from './types';

export const locale: Locale = {
  country: () => {
    const region = getLocales()[0]?.regionCode?.toUpperCase();
    // A region may also be a number, such as "419" for Latin America; that names no country and
    // gives null.
    return region && /^[A-Z]{2}$/.test(region) ? region : null;
  },
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
};
