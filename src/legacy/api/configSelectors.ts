import type { RootState } from '../model/RootState';
import { getLocaleFromI18n } from '../utils/locale';
import { getApiEndpoint } from './apiEndpoints';

export const configSelector = (state: RootState) => state.get('config');

export const i18nSelector = () => (state: RootState) => configSelector(state).get('i18n');

/** Nothing until the app's start has chosen one. */
export const countrySelector = () => (state: RootState) => i18nSelector()(state)?.get('country');

export const currencySelector = () => (state: RootState) => i18nSelector()(state)?.get('currency');

export const languageSelector = () => (state: RootState) => i18nSelector()(state)?.get('language');

/** As in "it-IT". */
export const localeSelector = () => (state: RootState) => {
  const i18n = i18nSelector()(state);
  return i18n && getLocaleFromI18n(i18n);
};

/** Raises for a country that the older client doesn't serve. */
export const apiBaseUrlSelector = () => (state: RootState) => getApiEndpoint(countrySelector()(state));
