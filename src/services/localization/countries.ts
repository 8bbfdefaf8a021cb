/**
 * Fixes which countries exist; their type and the display names follow from this one list.
 */
export const countries = ['AT', 'CH', 'DE', 'ES', 'FR', 'IT'] as const;

export type Country = (typeof countries)[number];
export type Language = 'de' | 'es' | 'fr' | 'it';

/**
 * Each name stands in a language of its own country.
 */
export const countryNames: Readonly<Record<Country, string>> = {
  AT: 'Österreich',
  CH: 'Schweiz',
  DE: 'Deutschland',
  ES: 'España',
  FR: 'France',
  IT: 'Italia',
};
