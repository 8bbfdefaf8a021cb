/*
 * Converts between cents and whole units and writes amounts as text, with `toLocaleString`
 * building on `toCurrency` so that both round to whole cents alike.
 */
import { getLocaleFromI18n, type I18n } from './locale';
import { toInt } from './number';

/**
 * Null, undefined and 0 give 0; cents are kept, so 1250 gives 12.5.
 */
export const fromCents = (amount?: number | null): number => (amount ? amount / 100 : 0);

/** Only the whole part counts. */
export const toCents = (amount: string | number): number => 100 * toInt(amount);

/** Two decimals after a point: 1250 is "12.50". */
export const toCurrency = (cents: number): string =>
  ((Math.sign(cents) * Math.round(Math.abs(cents))) / 100).toFixed(2);

export const toLocaleString = (
  cents: number,
  i18n: I18n,
  style: Intl.NumberFormatOptions['style'] = 'currency',
): string =>
  Number(toCurrency(cents)).toLocaleString(getLocaleFromI18n(i18n), {
    currency: String(i18n.getIn(['currency', 'code'])),
    maximumFractionDigits: 2,
    minimumFractionDigits: 2,
    style,
  });
