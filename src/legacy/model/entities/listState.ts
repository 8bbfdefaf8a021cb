import type { List } from 'immutable';

type Change<Item> = {
  /** Gives the new list from the position of the first match. */
  callback: (index: number) => List<Item>;
  find: (item: Item) => boolean;
  state: List<Item>;
};

/** Changes the item that is looked for, if the list holds it. */
export const updateState = <Item>({ callback, find, state }: Change<Item>): List<Item> => {
  const index = state.findIndex(find);
  return index < 0 ? state : callback(index);
};

/** Changes the item that is looked for, or appends it. */
export const pushState = <Item>({ entity, ...change }: Change<Item> & { entity: Item }): List<Item> =>
  change.state.some(change.find) ? updateState(change) : change.state.push(entity);
