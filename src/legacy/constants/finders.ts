import type { ReadableRecord } from '../types/ReadableRecord';
import { type DateInput, isAfter, isBeforeOrEqual } from '../utils/date';

/** Predicates over immutable records, for `find`, `filter` and the like. Equality is strict: 1 is not "1". */
type Finder = (item: ReadableRecord) => boolean;

export const findByProp =
  (name: string, value: unknown): Finder =>
  (item) =>
    item.get(name) === value;

export const findByPropIn =
  (path: readonly string[], value: unknown): Finder =>
  (item) =>
    item.getIn(path) === value;

export const findById = (id: unknown): Finder => findByProp('id', id);
export const findByUuid = (uuid: unknown): Finder => findByProp('uuid', uuid);
export const findByStatus = (status: unknown): Finder => findByProp('status', status);
export const findByType = (type: unknown): Finder => findByProp('type', type);

export const findByIds = (ids: Iterable<unknown>): Finder => {
  const wanted = new Set(ids);
  return (item) => wanted.has(item.get('id'));
};

type Created = { get(name: 'id' | 'createdAt'): DateInput };

/** In a list from newest to oldest, the first match is the neighbour below `item`. */
export const findByNext =
  (item: Created) =>
  (other: Created): boolean =>
    other.get('id') !== item.get('id') && isAfter(item.get('createdAt'), other.get('createdAt'));

/** In a list from newest to oldest, the last match is the neighbour above `item`. */
export const findByPrev =
  (item: Created) =>
  (other: Created): boolean =>
    other.get('id') !== item.get('id') && isBeforeOrEqual(item.get('createdAt'), other.get('createdAt'));
