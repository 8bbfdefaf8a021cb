import { type DateInput, differenceInSeconds, now } from './date';
import { pad } from './text';

export const dateSplitsKeys = { DAYS: 'days', HOURS: 'hours', MINUTES: 'minutes', SECONDS: 'seconds' } as const;

export type DateSplit = (typeof dateSplitsKeys)[keyof typeof dateSplitsKeys];

/** Seconds per unit, the longest first. */
export const dateSplits: Readonly<Record<DateSplit, number>> = { days: 86400, hours: 3600, minutes: 60, seconds: 1 };

const units: readonly DateSplit[] = ['days', 'hours', 'minutes', 'seconds'];

export type DateSplits = Readonly<{ [unit in DateSplit]?: string }>;

/** A duration split into units from `firstUnit` on, each with at least two digits. */
export const getDateSplits = (seconds: number, firstUnit: DateSplit = 'days'): DateSplits => {
  const splits: { [unit in DateSplit]?: string } = {};
  let rest = Math.max(0, seconds);
  for (const unit of units.slice(units.indexOf(firstUnit))) {
    splits[unit] = pad(Math.floor(rest / dateSplits[unit]));
    rest %= dateSplits[unit];
  }
  return splits;
};

export type Countdown = Readonly<{
  /** Key of the text that shows the values; absent once the date has come. */
  id: string | undefined;
  values: DateSplits;
}>;

export const getCountdownToDate = (date: DateInput, base: DateInput = now()): Countdown => {
  const values = getDateSplits(differenceInSeconds(date, base));
  const firstUnit = units.find((unit) => values[unit] !== '00');
  return { id: firstUnit && `global.generic.date.splits.${firstUnit}`, values };
};
