import { type DateInput, getTime } from '../../utils/date';

type Dated = { get(name: string): unknown };
type Sortable = { sortBy(getKey: (record: Dated) => number): unknown };

/**
 * Sorts records by a date: "MILK" puts the newest first, "WINE" the oldest; without a date any order will do. It reads
 * each date once, where a comparator would read two at every comparison.
 */
export const sortByDate = (field: string, order: 'MILK' | 'WINE' = 'WINE') => {
  const sign = order === 'MILK' ? -1 : 1;
  return <Records extends Sortable>(records: Records): Records =>
    records.sortBy((record) => sign * getTime(record.get(field) as DateInput)) as Records;
};
