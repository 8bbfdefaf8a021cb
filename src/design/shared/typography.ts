import { fontFamily } from './platformStyles';

/** A row of the type scale, in pixels. */
export type TypographyFlavour = Readonly<{
  size: number;
  weight: '400' | '500';
  lineHeight: number;
  letterSpacing: number;
}>;

const regular = (size: number, lineHeight: number): TypographyFlavour => ({
  size,
  weight: '400',
  lineHeight,
  letterSpacing: 0,
});

const medium = (size: number, lineHeight: number, letterSpacing = 0): TypographyFlavour => ({
  size,
  weight: '500',
  lineHeight,
  letterSpacing,
});

export const typographyFlavours = {
  bodyM: regular(16, 24),
  bodyMEditorial: regular(16, 32),
  bodyMMedium: medium(16, 24),
  bodyS: regular(14, 22),
  bodySEditorial: regular(14, 28),
  bodySMedium: medium(14, 22),
  bodyXS: regular(12, 16),
  bodyXSMedium: medium(12, 16),
  bodyXXS: regular(11, 16),
  bodyXXSMedium: medium(11, 16),
  headingL: medium(40, 50, -1.5),
  headingM: medium(34, 44, -1),
  headingS: medium(28, 34),
  headingXS: medium(20, 28),
  headingXSRegular: regular(20, 28),
} as const;

export type TypographyKind = keyof typeof typographyFlavours;

/** Each weight is a family of its own, because Android picks no weight within a bundled family. */
export const fontFamilies: Readonly<Record<TypographyFlavour['weight'], string>> = {
  400: fontFamily('Formular'),
  500: fontFamily('Formular-Medium'),
};
