import { is, isImmutable, isList, isMap, isOrdered } from 'immutable';

type PlainData = Readonly<Record<string, unknown>>;

const isPlain = (value: unknown): value is PlainData =>
  typeof value === 'object' && value !== null && !isImmutable(value);

/**
 * Whether two values say the same. The collections' own comparison knows plain data by identity alone, and records hold
 * such data wherever a server sends more than their codec declares.
 */
export const isSame = (value: unknown, other: unknown): boolean => {
  if (is(value, other)) return true;
  if (isList(value) && isList(other)) return isSame(value.toArray(), other.toArray());
  if (isMap(value) && isMap(other)) {
    if ([value, other].some(isOrdered)) return isSame([...value], [...other]);
    return value.size === other.size && value.every((item, key) => other.has(key) && isSame(item, other.get(key)));
  }
  if (!isPlain(value) || !isPlain(other) || Array.isArray(value) !== Array.isArray(other)) return false;
  const names = Object.keys(value);
  return (
    names.length === Object.keys(other).length &&
    names.every((name) => Object.hasOwn(other, name) && isSame(value[name], other[name]))
  );
};
