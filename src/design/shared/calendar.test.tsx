/*
 * Checks the cells of the calendar as plain data, then walks through the drawn `CalendarDaily` by
 * its Italian labels. Dates are built in local time, so the results hold in whichever time zone
 * the tests run.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { CalendarDaily } from '../kelvora-ui/CalendarDaily';
import { daysOf, monthsOf, toDateText } from './calendarCells';

/**
 * Takes the month from 1, unlike `Date`: 12 is December.
 */
const day = (year: number, month: number, date: number) => new Date(year, month - 1, date);
const now = new Date(2026, 11, 17, 15, 30);

// Each row gives a day of the month, the cells before the 1st and the days of the month. November
// 2026 begins on a Sunday, ISO day 7, so the cells start 6 days earlier and number 36.
test.each([
  ['begins on a Monday', day(2026, 6, 10), 0, 30],
  ['begins on a Sunday', day(2026, 11, 30), 6, 30],
  ['begins on a Thursday', day(2026, 1, 1), 3, 31],
])('the first week of a month that %s is filled from Monday', (_name, month, leading, days) => {
  const cells = daysOf(month, now);
  expect(cells.filter((cell) => !cell.belongsToCurrentMonth)).toHaveLength(leading);
  expect(cells).toHaveLength(leading + days);
  expect(cells[0]?.date.getDay()).toBe(1);
});

test('today and this month can be chosen, the past can not', () => {
  // It is 15:30, yet the cell of today stands for midnight: the past ends where today begins, not
  // at the present moment.
  expect(daysOf(now, now).find(({ disabled }) => !disabled)?.date).toEqual(day(2026, 12, 17));
  expect(monthsOf(now, now).map(({ disabled }) => disabled)).toEqual([...Array(11).fill(true), false]);
  // The blank cells before a coming month stand for days that may still be to come.
  expect(daysOf(day(2027, 1, 1), now)[0]).toEqual({
    date: day(2026, 12, 28),
    belongsToCurrentMonth: false,
    disabled: false,
  });
});

test('a date is told as midnight here', () => {
  const text = toDateText(day(2026, 12, 17));
  expect(text).toMatch(/^2026-12-17T00:00:00[+-]\d\d:\d\d$/);
  expect(new Date(text)).toEqual(day(2026, 12, 17));
});

// February has no 31st, so stepping back by month number alone would overflow into March. The
// calendar opens on the present month, March, though its value lies in April: one step back shows
// February, and two forward reach the value.
test('from the last of March one goes back to February', async () => {
  jest.useFakeTimers({ now: day(2027, 3, 31) });
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const onChange = jest.fn();
  await render(<CalendarDaily value={toDateText(day(2027, 4, 2))} onChange={onChange} />);
  await user.press(screen.getByRole('button', { name: 'Precedente' }));
  expect(screen.getByText('Febbraio 2027')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: '28 febbraio 2027' }));
  // The 28th of February lies before today, so pressing it reports nothing.
  expect(onChange).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button', { name: 'Successivo' }));
  await user.press(screen.getByRole('button', { name: 'Successivo' }));
  expect(screen.getByRole('button', { name: '2 aprile 2027', selected: true })).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: '5 aprile 2027' }));
  expect(onChange).toHaveBeenCalledWith(toDateText(day(2027, 4, 5)));
  jest.useRealTimers();
});
