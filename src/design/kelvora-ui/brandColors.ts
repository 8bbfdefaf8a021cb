import { colors } from './tokens';

/** The colours that the brand's marks come in. */
export const brandColors = {
  black: colors.black900,
  'primary-blue': colors.primaryBlue300,
  white: colors.white900,
} as const;

export type BrandColor = keyof typeof brandColors;
