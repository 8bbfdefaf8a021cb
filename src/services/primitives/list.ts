/**
 * Small list helpers, some of which take their setting first and the list afterwards.
 */
export const join =
  (separator: string) =>
  (list: readonly unknown[]): string =>
    list.join(separator);

/**
 * Passes the item alone, so an operation with optional parameters never receives the index.
 */
export const map =
  <Item, Result>(operation: (item: Item) => Result) =>
  (list: readonly Item[]): Result[] =>
    list.map((item) => operation(item));

/**
 * Undefined for an empty list.
 */
export const pickRandom = <Item>(list: readonly Item[]): Item | undefined =>
  list[Math.floor(Math.random() * list.length)];

/** 0, 1, … up to `count` - 1. */
export const range = (count: number): number[] => Array.from({ length: count }, (_, index) => index);

export const unique = <Item>(list: readonly Item[]): Item[] => [...new Set(list)];
