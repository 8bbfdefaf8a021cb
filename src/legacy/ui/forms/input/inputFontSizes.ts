import type { Size } from '../../theme/sizes';

/** Of the text in fields. The largest size has none of its own. */
export const inputFontSizes: { readonly [size in Size]?: number } = {
  XSMALL: 14,
  SMALL: 14,
  MEDIUM: 16,
  LARGE: 20,
  XLARGE: 32,
};
