/** The older screens serve one country in one language. */
export const COUNTRIES = { IT: 'IT' } as const;
export const DEFAULT_COUNTRY = COUNTRIES.IT;
export const countriesNames = { IT: 'Italia' } as const;
export const PHONES_PREFIXES = { IT: '+39' } as const;

export const LANGUAGES = { IT: 'it' } as const;
/** In the shape of the remote configuration's `language`. */
export const DEFAULT_LANGUAGE = { current: LANGUAGES.IT } as const;
