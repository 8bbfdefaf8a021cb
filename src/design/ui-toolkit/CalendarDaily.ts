/*
 * The shared daily calendar, put through `dress` for this kit's skin.
 */
import { type CalendarProps, CalendarDaily as SharedCalendarDaily } from '../shared/Calendar';
import { dress } from './skin';

export const CalendarDaily = dress<CalendarProps>(SharedCalendarDaily);
