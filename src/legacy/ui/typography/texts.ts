import { TypographyBase, type TypographyProps } from './TypographyBase';
import * as styles from './typographyStyles';

/** Calls the text as a function, so that the hundreds of them are not twice as many elements. */
const textIn = (typographyStyles: styles.TypographyStyles) => (props: TypographyProps) =>
  TypographyBase({ ...props, ...typographyStyles });

/** The text styles, from the largest to the smallest. */
export const Display = textIn(styles.displayTypographyStyles);
export const DisplaySmall = textIn(styles.displaySmallTypographyStyles);
export const Heading = textIn(styles.headingTypographyStyles);
export const HeadingSmall = textIn(styles.headingSmallTypographyStyles);
export const Lead = textIn(styles.leadTypographyStyles);
export const Body = textIn(styles.bodyTypographyStyles);
export const BodySmall = textIn(styles.bodySmallTypographyStyles);
export const BodySmallBold = textIn(styles.bodySmallBoldTypographyStyles);
export const Caption = textIn(styles.captionTypographyStyles);
export const CaptionSmall = textIn(styles.captionSmallTypographyStyles);
