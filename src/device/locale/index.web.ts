/*
 * Reads the browser's own settings: "it-IT" gives "IT", a bare "it" gives null.
 */
import type { Locale } from './types';

export const locale: Locale = {
  country: () => /-([A-Z]{2})\b/.exec(navigator.language)?.[1] ?? null,
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
};
