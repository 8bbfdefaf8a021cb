import type { TextProps, TextStyle, ViewProps, ViewStyle } from 'react-native';

/** A browser would fall back to its serif face, so the system's is named. */
export const fontFamily = (name: string): string => `${name}, System`;

export const noShadow: ViewStyle = {};

export const lightShadow = (_shadowColor: string): ViewStyle => ({ boxShadow: '0 2px 4px rgba(0,0,0,0.04)' });

export const nativeDriver = false;

// What follows is known to browsers only, and so to none of the types.

export const unframedInput = { outlineStyle: 'none' } as unknown as TextStyle;

export const growingInput = { fieldSizing: 'content' } as unknown as TextStyle;

export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() } as unknown as ViewProps;

export const skippedByTab: ViewProps = { tabIndex: -1 };

// Buttons are pressed by it already.
export const pressedBySpace = {
  onKeyDown: (event: KeyboardEvent) => {
    const { currentTarget: pressed, key, repeat, target } = event;
    if (key !== ' ' || target !== pressed || !(pressed instanceof HTMLElement) || pressed.tagName === 'BUTTON') return;
    event.preventDefault();
    if (!repeat) pressed.click();
  },
} as unknown as ViewProps;

export const pressedByEnter = {
  onKeyDown: ({ currentTarget: pressed, key, target }: KeyboardEvent) => {
    if (key === 'Enter' && target === pressed && pressed instanceof HTMLElement) pressed.click();
  },
} as unknown as TextProps;

export const keepsPresses = { onClick: (event: Event) => event.stopPropagation() } as unknown as ViewProps;

export const unselectable = { userSelect: 'none' } as unknown as ViewStyle;
