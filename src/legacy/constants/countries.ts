import type { Country } from '@/services/localization/countries';

type ByCountry<Value> = Readonly<{ [Code in Country]?: Value }>;

/** The older screens serve one country in one language. */
export const COUNTRIES = { IT: 'IT' } as const;
export const DEFAULT_COUNTRY = COUNTRIES.IT;
export const countriesNames: ByCountry<string> = { IT: 'Italia' };
export const PHONES_PREFIXES: ByCountry<string> = { IT: '+39' };

export const LANGUAGES = { IT: 'it' } as const;
/** In the shape of the remote configuration's `language`. */
export const DEFAULT_LANGUAGE = { current: LANGUAGES.IT } as const;
