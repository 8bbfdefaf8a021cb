import * as library from './dateLibrary';

/** A date, milliseconds since 1970, or an ISO 8601 text. */
export type DateInput = Date | number | string;

const completeTimestamp = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?(Z|[+-]\d\d:\d\d)$/;

/** The platform reads complete timestamps, many times faster; the library knows the shorter forms, in local time. */
const toDate = (date: DateInput): Date =>
  typeof date === 'string' && !completeTimestamp.test(date) ? library.parseISO(date) : new Date(date);

const withDate =
  <Rest extends unknown[], Result>(operation: (date: Date, ...rest: Rest) => Result) =>
  (date: DateInput, ...rest: Rest): Result =>
    operation(toDate(date), ...rest);

/** The patterns in which the older application writes dates; `format` knows no others. */
export const formats = {
  ATOM: 'YYYY-MM-DDTHH:mm:ssZ',
  CLOCK: 'HH:mm',
  CLOCK_DD_MMM_YYYY: 'HH:mm, DD MMM YYYY',
  CLOCK_WITH_SECONDS: 'HH:mm:ss',
  D_MMM: 'D MMM',
  DD_MMM_CLOCK: 'D MMM, HH:mm',
  DD_MMM_YYYY: 'DD MMM YYYY',
  DD_MMMM: 'DD MMMM',
  DDMMYYYY: 'DD/MM/YYYY',
  MILLISECONDS: 'x',
  MM_YY: 'MM/YY',
  MMMM_YYYY: 'MMMM YYYY',
  SCHEDULE: 'dddd DD MMMM YYYY',
  SECONDS: 'X',
  YYYY: 'YYYY',
  YYYY_MM_DD_DASHED: 'YYYY-MM-DD',
  YYYYMMDD: 'YYYYMMDD',
} as const;

export type DateFormat = (typeof formats)[keyof typeof formats];

const libraryTokens: Readonly<Record<string, string>> = {
  YYYY: 'yyyy',
  YY: 'yy',
  DD: 'dd',
  D: 'd',
  dddd: 'EEEE',
  T: "'T'",
  Z: 'xxx',
  x: 'T',
  X: 't',
};

const toLibraryPattern = (pattern: string): string =>
  pattern.replace(/YYYY|YY|DD|D|dddd|[TZxX]/g, (token) => libraryTokens[token] ?? token);

const libraryPatterns: ReadonlyMap<string, string> = new Map(
  Object.values(formats).map((pattern) => [pattern, toLibraryPattern(pattern)]),
);

/** The locale of month and weekday names and of distances in words. */
export const getLocale = () => library.it;

/** An invalid date gives an empty text: one bad record must not take a screen down. */
const write = (date: DateInput, libraryPattern: string): string => {
  const value = toDate(date);
  return Number.isNaN(value.getTime()) ? '' : library.format(value, libraryPattern, { locale: getLocale() });
};

export const format = (date: DateInput, pattern: DateFormat): string => {
  const libraryPattern = libraryPatterns.get(pattern);
  if (libraryPattern === undefined) {
    throw new Error(`${pattern} is not a valid Date format`);
  }
  return write(date, libraryPattern);
};

type PatternedDate = { date: DateInput; format: string };

/** Writes a date by a pattern of its caller's own, as "D MMMM". */
export const formatDate = ({ date, format: pattern }: PatternedDate): string => write(date, toLibraryPattern(pattern));

/** Milliseconds since 1970 by the wall clock: clocks that count from the app's start stand still while a phone sleeps. */
export const moment = (): number => Date.now();

export const now = (): string => format(moment(), formats.ATOM);

export const getTime = (date: DateInput): number => toDate(date).getTime();

export const isAfter = (date: DateInput, other: DateInput): boolean => getTime(date) > getTime(other);

export const isBefore = ({ date, dateToCompare }: { date: DateInput; dateToCompare: DateInput }): boolean =>
  getTime(date) < getTime(dateToCompare);

export const isBeforeOrEqual = (date: DateInput, other: DateInput): boolean => getTime(date) <= getTime(other);

export const compareAsc = (date: DateInput, other: DateInput): number => Math.sign(getTime(date) - getTime(other));

export const compareDesc = (date: DateInput, other: DateInput): number => compareAsc(other, date);

/** Whole seconds from `other` to `date`. */
export const differenceInSeconds = (date: DateInput, other: DateInput): number =>
  library.differenceInSeconds(toDate(date), toDate(other));

export const minutesToMilliseconds = (minutes: number): number => minutes * 60000;

export const distanceInWordsStrict = (date: DateInput, base: DateInput = now()): string =>
  library.formatDistanceStrict(toDate(date), toDate(base), { locale: getLocale(), roundingMethod: 'floor' });

export const isSameMonth = (date: DateInput, other: DateInput): boolean =>
  library.isSameMonth(toDate(date), toDate(other));

export const isThisMonth = (date: DateInput): boolean => isSameMonth(date, moment());

export const addDays = withDate(library.addDays);
export const addHours = withDate(library.addHours);
export const addMinutes = withDate(library.addMinutes);
export const addMonths = withDate(library.addMonths);
export const addSeconds = withDate(library.addSeconds);
export const subDays = withDate(library.subDays);
export const subHours = withDate(library.subHours);
export const subMonths = withDate(library.subMonths);
export const startOfDay = withDate(library.startOfDay);
export const endOfDay = withDate(library.endOfDay);
export const startOfMonth = withDate(library.startOfMonth);
export const getDaysInMonth = withDate(library.getDaysInMonth);
export const getMonth = withDate(library.getMonth);
