import { type Map as ImmutableMap, isKeyed, isList, type List } from 'immutable';
import { isSame } from '@/services/collections/isSame';

type Keyed = ImmutableMap<unknown, unknown>;

const isMap = (value: unknown): value is Keyed => isKeyed(value);

const mergeMaps = (old: Keyed, incoming: Keyed): Keyed =>
  old.withMutations((merged) => {
    incoming.forEach((value, key) => {
      merged.set(key, merged.has(key) ? deepMerge(merged.get(key), value) : value);
    });
  });

const mergeLists = (old: List<unknown>, incoming: List<unknown>): List<unknown> =>
  old.withMutations((merged) => {
    incoming.forEach((value, index) => {
      merged.set(index, index < old.size ? deepMerge(old.get(index), value) : value);
    });
  });

/**
 * Merges an entity's news into what is known of it: maps key by key, lists position by position (a shorter list leaves
 * the old tail), anything else replaces the old value. What doesn't change stays the same object.
 */
export const deepMerge = <Value>(old: Value, incoming: unknown): Value => {
  if (isMap(old) && isMap(incoming)) return mergeMaps(old, incoming) as Value;
  if (isList(old) && isList(incoming)) return mergeLists(old, incoming) as Value;
  return isSame(old, incoming) ? old : (incoming as Value);
};
