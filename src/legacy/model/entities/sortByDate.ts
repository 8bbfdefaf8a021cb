import { type DateInput, getTime } from '../../utils/date';

type Dated = { get(name: string): unknown };

/** Compares records by a date. "MILK" puts the newest first, "WINE" the oldest; without a date any order will do. */
export const sortByDate =
  (field: string, order: 'MILK' | 'WINE' = 'WINE') =>
  (record: Dated, other: Dated): number => {
    const [first, second] = order === 'MILK' ? [other, record] : [record, other];
    return getTime(first.get(field) as DateInput) - getTime(second.get(field) as DateInput) || 0;
  };
