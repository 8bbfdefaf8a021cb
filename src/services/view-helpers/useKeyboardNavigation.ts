/*
 * Keeps the focused place in a list as an index and derives the item from it at each rendering, so
 * an index outside the list simply gives null.
 */
import { useState } from 'react';

type KeyEvent = { key: string; preventDefault: () => void };

type Options<Item> = {
  items: readonly Item[];
  onEnterKey?: (item: Item | null) => void;
  onUpOrDownKey?: (key: 'ArrowDown' | 'ArrowUp') => void;
};

/**
 * Before the first item, so that the first ArrowDown lands on index 0.
 */
const NONE = -1;

/** Walks through a list with the arrow keys, round and round. */
export const useKeyboardNavigation = <Item>({ items, onEnterKey, onUpOrDownKey }: Options<Item>) => {
  const [position, setPosition] = useState(NONE);
  const keyboardFocusedItem = items[position] ?? null;

  const handleKeyDown = (event: KeyEvent) => {
    const { key } = event;
    if (key === 'Enter') {
      if (keyboardFocusedItem !== null) event.preventDefault();
      onEnterKey?.(keyboardFocusedItem);
    }
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      event.preventDefault();
      const next = position + (key === 'ArrowDown' ? 1 : -1);
      // With three items, 2 + 1 = 3 goes to 0, and 0 - 1 = -1 goes to 2.
      setPosition(next < 0 ? items.length - 1 : next < items.length ? next : 0);
      onUpOrDownKey?.(key);
    }
  };

  return { handleKeyDown, keyboardFocusedItem, resetKeyboardFocusedItem: () => setPosition(NONE) };
};
