/*
 * Passes the shared monthly calendar through dress, with its props unchanged.
 */
import { type CalendarProps, CalendarMonthly as SharedCalendarMonthly } from '../shared/Calendar';
import { dress } from './skin';

export const CalendarMonthly = dress<CalendarProps>(SharedCalendarMonthly);
