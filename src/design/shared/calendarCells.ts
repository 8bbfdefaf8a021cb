import {
  addDays,
  eachDayOfInterval,
  eachMonthOfInterval,
  endOfMonth,
  endOfYear,
  format,
  getISODay,
  startOfDay,
  startOfMonth,
  startOfYear,
} from 'date-fns';
import { de } from 'date-fns/locale/de';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { it } from 'date-fns/locale/it';
import type { Language } from '@/services/localization/countries';
import { capitalize } from '@/services/primitives/text';

const locales = { de, es, fr, it };

export const nameDate = (date: Date, pattern: string, language: Language): string =>
  capitalize(format(date, pattern, { locale: locales[language] }));

/** The first letters of the days, from Monday. */
export const weekdayLetters = (language: Language): string[] => {
  const monday = new Date(2024, 0, 1);
  return [0, 1, 2, 3, 4, 5, 6].map((day) => nameDate(addDays(monday, day), 'EEEE', language).charAt(0));
};

/** Midnight here, with how far that is from universal time. */
export const toDateText = (date: Date): string => format(date, "yyyy-MM-dd'T'HH:mm:ssxxx");

export type DayCell = { date: Date; belongsToCurrentMonth: boolean; disabled: boolean };

/** The days of a month behind those that fill its first week from Monday. The past can't be chosen. */
export const daysOf = (month: Date, now: Date): DayCell[] => {
  const first = startOfMonth(month);
  const today = startOfDay(now);
  const days = eachDayOfInterval({ start: addDays(first, 1 - getISODay(first)), end: endOfMonth(month) });
  return days.map((date) => ({ date, belongsToCurrentMonth: date >= first, disabled: date < today }));
};

export type MonthCell = { date: Date; disabled: boolean };

export const monthsOf = (year: Date, now: Date): MonthCell[] =>
  eachMonthOfInterval({ start: startOfYear(year), end: endOfYear(year) }).map((date) => ({
    date,
    disabled: date < startOfMonth(now),
  }));
