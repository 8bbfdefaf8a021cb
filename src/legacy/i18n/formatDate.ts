import { type DateInput, getTime } from '../utils/date';

/** A date written the Italian way, with the parts that the options name. An invalid one gives an empty text. */
export const formatDate = (date: DateInput, options?: Intl.DateTimeFormatOptions): string => {
  const time = getTime(date);
  return Number.isNaN(time) ? '' : new Intl.DateTimeFormat('it', options).format(time);
};
