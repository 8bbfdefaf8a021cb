/*
 * Renders a string with simple marks as nested texts. `spansOf` cuts the string into typed pieces
 * in their order, and `MarkdownText` gives each piece its weight, slant or underline inside one
 * outer text, so that they flow as a single paragraph.
 */
import type { Skinned } from './skin';
import { Text, type TextProps } from './Text';
import type { TypographyKind } from './typography';

/** The kinds that have a medium form, for what stands out. */
const mediumKinds = {
  bodyM: 'bodyMMedium',
  bodyMMedium: 'bodyMMedium',
  bodyS: 'bodySMedium',
  bodySMedium: 'bodySMedium',
  bodyXS: 'bodyXSMedium',
  bodyXSMedium: 'bodyXSMedium',
  bodyXXS: 'bodyXXSMedium',
  bodyXXSMedium: 'bodyXXSMedium',
  headingL: 'headingL',
  headingS: 'headingS',
} as const satisfies Partial<Record<TypographyKind, TypographyKind>>;

type Span = { type: 'regular' | 'bold' | 'italic' | 'underline'; value: string };

/** Takes `**bold**`, `_italic_` and `~underlined~` apart. Within one of them the other marks are plain text. */
export const spansOf = (text: string): Span[] => {
  const spans: Span[] = [];
  // Where the last match ended; the text from there to the next match is regular.
  let end = 0;
  // The groups are lazy, so a mark closes at the first partner it finds. They need at least one
  // character and don't cross a line break; a mark without a partner stays in the text as it is.
  for (const match of text.matchAll(/\*\*(.+?)\*\*|_(.+?)_|~(.+?)~/g)) {
    const [whole, bold, italic, underline] = match;
    spans.push({ type: 'regular', value: text.slice(end, match.index) });
    if (bold) spans.push({ type: 'bold', value: bold });
    if (italic) spans.push({ type: 'italic', value: italic });
    if (underline) spans.push({ type: 'underline', value: underline });
    end = match.index + whole.length;
  }
  // For 'a **b** c' the match starts at 2 and is 5 long, so `end` is 7 and the rest is ' c'. Empty
  // pieces, such as the one before a mark that opens the text, are dropped here.
  return [...spans, { type: 'regular' as const, value: text.slice(end) }].filter(({ value }) => value !== '');
};

export type MarkdownTextProps<ColorName extends string> = Omit<TextProps<ColorName>, 'children' | 'kind'> & {
  kind?: keyof typeof mediumKinds;
  children: string;
};

export function MarkdownText<ColorName extends string>({
  skin,
  kind = 'bodyM',
  align,
  mdAlign,
  lgAlign,
  children,
  ...props
}: MarkdownTextProps<ColorName> & Skinned<ColorName>) {
  // Alignment belongs to the paragraph and goes to the outer text; the other props go to each
  // span, where the span's own style is set after them and wins.
  return (
    <Text skin={skin} kind={kind} align={align} mdAlign={mdAlign} lgAlign={lgAlign}>
      {spansOf(children).map(({ type, value }, index) => (
        <Text
          {...props}
          // biome-ignore lint/suspicious/noArrayIndexKey: the spans of a text have nothing but their places.
          key={index}
          skin={skin}
          kind={type === 'bold' || type === 'underline' ? mediumKinds[kind] : kind}
          fontStyle={type === 'italic' ? 'italic' : undefined}
          underline={type === 'underline'}
        >
          {value}
        </Text>
      ))}
    </Text>
  );
}
