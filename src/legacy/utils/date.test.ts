/*
 * Pins down how dates are written, read, compared and counted down. Expected values are built from
 * local dates where the code works in local time, and from texts with offsets where only the
 * instant matters.
 */
import { getCountdownToDate, getDateSplits } from './countdown';
import {
  compareDesc,
  type DateFormat,
  distanceInWordsStrict,
  format,
  formatDate,
  formats,
  getTime,
  isBefore,
  isBeforeOrEqual,
  now,
  startOfMonth,
  subDays,
} from './date';

/**
 * Months count from zero, so 2 is March. The parts are local time, which keeps the expected texts
 * the same in any time zone.
 */
const date = new Date(2019, 2, 5, 14, 3, 7);

it.each([
  [formats.CLOCK_DD_MMM_YYYY, '14:03, 05 mar 2019'],
  [formats.DD_MMM_CLOCK, '5 mar, 14:03'],
  [formats.DDMMYYYY, '05/03/2019'],
  [formats.MM_YY, '03/19'],
  [formats.SCHEDULE, 'martedì 05 marzo 2019'],
  [formats.MILLISECONDS, String(date.getTime())],
  [formats.SECONDS, String(date.getTime() / 1000)],
  [formats.YYYYMMDD, '20190305'],
])('writes a date as %s', (pattern, text) => {
  expect(format(date, pattern)).toBe(text);
});

it('takes a pattern of its caller’s own only where one is asked for', () => {
  expect(formatDate({ date, format: 'D MMMM' })).toBe('5 marzo');
  // The cast gets past the type, so that the check at run time is reached.
  expect(() => format(date, 'DD-MM-YYYY' as DateFormat)).toThrow('DD-MM-YYYY is not a valid Date format');
});

it('writes the present moment so that it reads back, offset included', () => {
  // `date` has no milliseconds, so nothing is lost in a text that stops at seconds.
  jest.useFakeTimers({ now: date });
  expect(now()).toMatch(/^2019-03-05T14:03:07[+-]\d\d:\d\d$/);
  expect(getTime(now())).toBe(date.getTime());
  jest.useRealTimers();
});

it('writes nothing for what is no date', () => {
  // The text parses to an invalid date, which is written as an empty string instead of throwing.
  expect(format('soon', formats.SCHEDULE)).toBe('');
});

it('takes a day without a time as local', () => {
  // The platform itself would read a bare day as midnight UTC; `toDate` hands such short forms to
  // the library instead.
  expect(getTime('2019-03-01')).toBe(new Date(2019, 2, 1).getTime());
  expect(startOfMonth('2019-03-31')).toEqual(new Date(2019, 2, 1));
  expect(subDays('2019-03-01T10:00:00+01:00', 1)).toEqual(new Date('2019-02-28T10:00:00+01:00'));
});

it('compares instants, whatever their offsets', () => {
  // Both texts name the same instant, so "before or equal" holds and "before" does not.
  const [rome, london] = ['2019-03-05T14:00:00+01:00', '2019-03-05T13:00:00Z'];
  expect(isBeforeOrEqual(rome, london)).toBe(true);
  expect(isBefore({ date: rome, dateToCompare: london })).toBe(false);
  expect(['2019-03-04', '2019-03-06', '2019-03-05'].sort(compareDesc)).toEqual([
    '2019-03-06',
    '2019-03-05',
    '2019-03-04',
  ]);
});

it('gives a distance in the largest whole unit', () => {
  // The distance is 2 hours 59 minutes, and rounding down keeps it at 2.
  expect(distanceInWordsStrict('2019-03-05T10:00:00Z', '2019-03-05T12:59:00Z')).toBe('2 ore');
});

// 90061 is 86400 + 3600 + 60 + 1, one of each unit. Starting at hours, a full day has no unit of
// its own, so 90000 gives 25 hours. Negative durations count as 0.
it.each([
  [90061, undefined, { days: '01', hours: '01', minutes: '01', seconds: '01' }],
  [90000, 'hours', { hours: '25', minutes: '00', seconds: '00' }],
  [-5, 'minutes', { minutes: '00', seconds: '00' }],
] as const)('splits %s seconds from %s on', (seconds, unit, splits) => {
  expect(getDateSplits(seconds, unit)).toEqual(splits);
});

it('counts down with the text of the first unit that is left, and with none at the end', () => {
  const base = '2019-03-05T10:00:00Z';
  expect(getCountdownToDate('2019-03-05T10:00:59Z', base)).toEqual({
    id: 'global.generic.date.splits.seconds',
    values: { days: '00', hours: '00', minutes: '00', seconds: '59' },
  });
  // The date is an hour past, so every unit is "00" and no first unit is found.
  expect(getCountdownToDate('2019-03-05T09:00:00Z', base).id).toBeUndefined();
});
