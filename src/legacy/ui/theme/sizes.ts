/** Names for how large a button, a loader, a badge, a field or a picture is. */
export const sizes = {
  XSMALL: 'XSMALL',
  SMALL: 'SMALL',
  MEDIUM: 'MEDIUM',
  LARGE: 'LARGE',
  XLARGE: 'XLARGE',
  XXLARGE: 'XXLARGE',
} as const;

export type Size = keyof typeof sizes;

/** Steps of spacing, in pixels. */
export const sizesInt = {
  PX_0: 0,
  PX_4: 4,
  PX_8: 8,
  PX_16: 16,
  PX_24: 24,
  PX_32: 32,
  PX_40: 40,
  PX_48: 48,
  PX_56: 56,
  PX_64: 64,
  PX_72: 72,
  PX_80: 80,
  PX_96: 96,
  PX_128: 128,
  PX_144: 144,
} as const;

/** Of the corners of buttons, fields, cards and dialogs. */
export const radius = 4;
