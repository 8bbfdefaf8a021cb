import { COUNTRY_SET } from '../model/slices/config';

/** Moves the app to another country: everything below the country listener starts again. */
export const setCountry = (country: string) => ({ type: COUNTRY_SET, payload: { country } });
