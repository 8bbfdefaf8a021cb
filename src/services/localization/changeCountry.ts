import type { Country } from './countries';

export const COUNTRY_CHANGED = 'intl:COUNTRY_CHANGED';

/** Tells the whole store of another country; a localization context's own operation changes that context alone. */
export const changeCountry = (country: Country) => ({ type: COUNTRY_CHANGED, payload: country }) as const;
