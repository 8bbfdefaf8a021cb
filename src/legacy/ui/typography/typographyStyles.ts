export type TypographyStyles = Readonly<{
  /** A file for each weight, because Android picks no weight within a family. */
  nativeFontFamily: 'lato-regular' | 'lato-bold' | 'lato-black';
  typographyFontSize: number;
  typographyLineHeight: number;
  typographyWeight: 400 | 700 | 900;
}>;

const scaleOf =
  (nativeFontFamily: TypographyStyles['nativeFontFamily'], typographyWeight: TypographyStyles['typographyWeight']) =>
  (typographyFontSize: number, typographyLineHeight: number): TypographyStyles => ({
    nativeFontFamily,
    typographyFontSize,
    typographyLineHeight,
    typographyWeight,
  });

const black = scaleOf('lato-black', 900);
const bold = scaleOf('lato-bold', 700);
const regular = scaleOf('lato-regular', 400);

export const displayTypographyStyles = black(44, 48);
export const displaySmallTypographyStyles = black(32, 48);
export const headingTypographyStyles = black(24, 32);
export const headingSmallTypographyStyles = black(20, 26);
export const leadTypographyStyles = black(16, 24);
export const bodyTypographyStyles = regular(16, 24);
export const bodySmallTypographyStyles = regular(14, 20);
export const bodySmallBoldTypographyStyles = bold(14, 20);
export const captionTypographyStyles = regular(12, 16);
export const captionSmallTypographyStyles = bold(10, 16);
