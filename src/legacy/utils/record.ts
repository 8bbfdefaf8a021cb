/*
 * Helps with plain records: listing and converting values, renaming keys, pruning and deep
 * trimming. The two mapping helpers take the record first and the function second, and build a new
 * record. `trimValues` recurses through one of them.
 */
import { isString, trim } from './text';

type PlainRecord<Value = unknown> = Readonly<Record<string, Value>>;

export const objectValues = <Value>(record: PlainRecord<Value> | readonly Value[] = {}): Value[] =>
  Object.values(record);

export const isObjectEmpty = (record: object): boolean => Object.keys(record).length === 0;

/**
 * When two keys are renamed to the same one, the later entry wins.
 */
export const mapObjectKeys =
  <Value>(record: PlainRecord<Value>) =>
  (rename: (key: string) => string): Record<string, Value> =>
    Object.fromEntries(Object.entries(record).map(([key, value]) => [rename(key), value]));

export const mapObjectValues =
  <Value>(record: PlainRecord<Value>) =>
  <Result>(convert: (value: Value) => Result): Record<string, Result> =>
    Object.fromEntries(Object.entries(record).map(([key, value]) => [key, convert(value)]));

/** Drops what is absent, empty or 0, and keeps what is false. */
export const pruneFalsyKeys = <Value>(record: PlainRecord<Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value || value === false));

/**
 * Dates, Immutable collections and class instances have another prototype and are refused;
 * rebuilding them from their entries would lose what they are.
 */
const isPlainRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/** Trims every text in plain records and lists, however deep; all else stays as it is. */
export const trimValues = (value: unknown): unknown => {
  if (isString(value)) {
    return trim(value);
  }
  // Arrays need a branch of their own, since `isPlainRecord` refuses them and they would come back
  // untrimmed.
  if (Array.isArray(value)) {
    return value.map(trimValues);
  }
  return isPlainRecord(value) ? mapObjectValues(value)(trimValues) : value;
};
