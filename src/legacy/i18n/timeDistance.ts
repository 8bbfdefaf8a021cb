import { type DateInput, getTime, moment } from '../utils/date';
import { getPluralCategory } from './getPluralCategory';

// Written here because the phones' JavaScript engine has no relative times.

const units = {
  year: { seconds: 31536000, one: 'anno', other: 'anni' },
  month: { seconds: 2592000, one: 'mese', other: 'mesi' },
  week: { seconds: 604800, one: 'settimana', other: 'settimane' },
  day: { seconds: 86400, one: 'giorno', other: 'giorni' },
  hour: { seconds: 3600, one: 'ora', other: 'ore' },
  minute: { seconds: 60, one: 'minuto', other: 'minuti' },
  second: { seconds: 1, one: 'secondo', other: 'secondi' },
};

export type RelativeTimeUnit = keyof typeof units;

/** Whole units from now to a moment; what has passed counts below 0. */
export type TimeDistance = { unit: RelativeTimeUnit; value: number };

const longestFirst = Object.keys(units) as RelativeTimeUnit[];

/** The distance in the longest unit that fits into it. */
export const getTimeDistance = (date: DateInput, base: DateInput = moment()): TimeDistance => {
  const distance = (getTime(date) - getTime(base)) / 1000;
  const unit = longestFirst.find((name) => units[name].seconds <= Math.abs(distance)) ?? 'second';
  return { unit, value: Math.trunc(distance / units[unit].seconds) };
};

/** As in "tra 2 ore" and "3 giorni fa". The distance of an invalid date gives an empty text. */
export const formatRelativeTime = ({ unit, value }: TimeDistance): string => {
  if (Number.isNaN(value)) return '';
  const count = Math.abs(value);
  const phrase = `${count} ${units[unit][getPluralCategory(count)]}`;
  return value > 0 ? `tra ${phrase}` : `${phrase} fa`;
};

/** The word for the present day. */
export const TODAY = 'oggi';
