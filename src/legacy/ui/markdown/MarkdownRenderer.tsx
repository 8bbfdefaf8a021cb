import { UnstyledText } from '@/design/ui-toolkit/UnstyledText';
import { baseTypographyStyle, type TypographyProps } from '../typography/TypographyBase';
import { type MarkdownToken, parseMarkdown } from './parseMarkdown';

type BoldFontWeight = 700 | 900;

type Props = {
  children: string;
  markdownBoldFontWeight: BoldFontWeight;
  /** The properties and the style record of the text around it. */
  typographyStyles: TypographyProps;
};

export const getTokenTypographyStyles = (
  markdownBoldFontWeight: BoldFontWeight,
  type: MarkdownToken['type'],
): TypographyProps => {
  if (type === 'emphasized-text') return { fontStyle: 'italic' };
  if (type === 'plain-text') return {};
  return {
    nativeFontFamily: markdownBoldFontWeight === 700 ? 'lato-bold' : 'lato-black',
    typographyWeight: markdownBoldFontWeight,
  };
};

/** The runs of a marked text, to be placed inside a text. */
export const MarkdownRenderer = ({ children, markdownBoldFontWeight, typographyStyles }: Props) =>
  parseMarkdown(children).map(({ type, value }, index) => (
    <UnstyledText
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs have no names, and no state either.
      key={index}
      style={baseTypographyStyle({
        ...typographyStyles,
        ...getTokenTypographyStyles(markdownBoldFontWeight, type),
        // The text around them is dimmed already.
        disabled: false,
      })}
    >
      {value}
    </UnstyledText>
  ));
