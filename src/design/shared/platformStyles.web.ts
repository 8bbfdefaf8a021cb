/*
 * Supplies what a browser needs for the shared styles, props and event handlers. Properties that
 * React Native's types lack are cast into them, while the handlers work on plain DOM events. Both
 * key handlers turn a key into a click on the focused element, so its usual click handling does
 * the rest.
 */
import type { BlurEvent, TextProps, TextStyle, ViewProps, ViewStyle } from 'react-native';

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
    // A key typed in something nested bubbles up to here with another target, and must not count
    // as a press.
    if (key !== ' ' || target !== pressed || !(pressed instanceof HTMLElement) || pressed.tagName === 'BUTTON') return;
    // Space would scroll the page. This stands before the check for repeats, so a held key neither
    // scrolls nor presses twice.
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

const takesText = (target: EventTarget | null): boolean =>
  target !== null && 'tagName' in target && ['INPUT', 'TEXTAREA'].includes(String(target.tagName));

export const afterPress =
  (onBlur: (event: BlurEvent) => void) =>
  (event: BlurEvent): void => {
    const { relatedTarget, target } = event as unknown as FocusEvent & { target: HTMLElement };
    const page = target.ownerDocument;
    const isPressed = page.querySelector(':active') !== null;
    // With no press going on, as after the tab key, or when another field takes the focus, onBlur
    // is called at once.
    if (!isPressed || takesText(relatedTarget)) {
      onBlur(event);
      return;
    }
    // When this runs, the field may be gone or have the focus again, and then onBlur is not
    // called.
    const tell = () => {
      if (target.isConnected && page.activeElement !== target) onBlur(event);
    };
    // The click follows at once.
    page.addEventListener('mouseup', () => setTimeout(tell), { capture: true, once: true });
  };

export const unselectable = { userSelect: 'none' } as unknown as ViewStyle;
