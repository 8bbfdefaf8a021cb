/*
 * Holds the vocabulary of buttons. `ButtonSize` comes from the keys of `padding`, so `XXLARGE`, a
 * `Size` without an entry there, isn't one.
 */
import type { Size } from './sizes';

/**
 * One number pads both ways; `padding(8, 12)` gives 8 above and below, 12 at the sides.
 */
const padding = (paddingVertical: number, paddingHorizontal = paddingVertical) => ({
  paddingVertical,
  paddingHorizontal,
});

export const button = {
  context: { ALERT: 'ALERT', DEFAULT: 'DEFAULT', PRIMARY: 'PRIMARY', SUCCESS: 'SUCCESS' },
  flavour: { BASE: 'BASE', DEFAULT: 'DEFAULT', NAKED: 'NAKED' },
  padding: {
    XSMALL: padding(0),
    SMALL: padding(8, 12),
    MEDIUM: padding(12, 16),
    LARGE: padding(16, 24),
    XLARGE: padding(16, 24),
  } satisfies Partial<Record<Size, object>>,
  type: { BUTTON: 'button', SUBMIT: 'submit' },
} as const;

export type ButtonSize = keyof typeof button.padding;
export type ButtonType = (typeof button.type)[keyof typeof button.type];
