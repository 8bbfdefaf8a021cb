/*
 * Builds locale names from a language and a country, given directly or read from the configuration
 * map.
 */
import type { ReadableRecord } from '../types/ReadableRecord';
/** The map with `country`, `currency.code` and `language.current`. */
export type I18n = ReadableRecord;

/**
 * Country "IT" and then language "it" give "it-IT".
 */
export const getLocale =
  ({ country, separator = '-' }: { country: string; separator?: string }) =>
  (language: string): string =>
    `${language}${separator}${country}`;

/**
 * An undefined `separator` falls back to the hyphen.
 */
export const getLocaleFromI18n = (i18n: I18n, separator?: string): string =>
  getLocale({ country: String(i18n.getIn(['country'])), separator })(String(i18n.getIn(['language', 'current'])));
