import type { ReactNode } from 'react';
import type { TypographyProps } from '../typography/TypographyBase';
import { BodySmall } from '../typography/texts';
import { translated } from '../typography/translated';
import { bodySmallTypographyStyles, type TypographyStyles } from '../typography/typographyStyles';
import { MarkdownRenderer } from './MarkdownRenderer';

/**
 * Makes the twin of a text style that draws `**bold**` and `_emphasized_` words: `markdownIn(Body, bodyTypographyStyles)`.
 * `translated` of that takes the id of a text.
 */
export const markdownIn =
  (text: (props: TypographyProps) => ReactNode, styles: TypographyStyles) =>
  ({ children, ...props }: TypographyProps) =>
    text({
      ...props,
      children:
        typeof children === 'string' ? (
          <MarkdownRenderer markdownBoldFontWeight={900} typographyStyles={{ ...props, ...styles }}>
            {children}
          </MarkdownRenderer>
        ) : (
          children
        ),
    });

export const MarkdownBodySmall = markdownIn(BodySmall, bodySmallTypographyStyles);
export const MarkdownTranslatedBodySmall = translated(MarkdownBodySmall);
