/*
 * Draws text in the flavour that its kind, alignment and the window's width lead to, with colours
 * from the skin. The flavour comes first in the list of styles and the caller's `style` last, so
 * each later entry can override what stands before it.
 */
import type { ComponentProps } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { getDisabledOpacity } from './getDisabledOpacity';
import { type Responsive, type TextStyleProps, textMixin } from './mixins';
import type { Skinned } from './skin';
import { fontFamilies } from './typography';

export type TextProps<ColorName extends string> = Responsive<TextStyleProps> &
  ComponentProps<typeof PlatformText> & {
    colorName?: ColorName;
    /** One line, cut at its end. */
    ellipsis?: boolean;
    fontStyle?: TextStyle['fontStyle'];
    textTransform?: TextStyle['textTransform'];
    disabled?: boolean;
    underline?: boolean;
    // These three say what a text is; a phone draws it no differently.
    link?: boolean;
    newLine?: boolean;
    breakWord?: boolean;
  };

export function Text<ColorName extends string>({
  skin: { colors, roles },
  kind = 'bodyM',
  mdKind,
  lgKind,
  align,
  mdAlign,
  lgAlign,
  colorName = roles.text,
  ellipsis,
  fontStyle,
  textTransform,
  disabled,
  underline,
  link: _link,
  newLine: _newLine,
  breakWord: _breakWord,
  style,
  ...props
}: TextProps<ColorName> & Skinned<ColorName>) {
  const { windowWidth } = useViewportDimensions();
  // The weight of the flavour also picks the font family: '500' takes the family for 500, any
  // other weight the one for 400.
  const flavour = textMixin({ kind, mdKind, lgKind, align, mdAlign, lgAlign }, windowWidth);
  // `numberOfLines` stands before the spread props, so a caller's own number wins over `ellipsis`.
  return (
    <PlatformText
      numberOfLines={ellipsis ? 1 : undefined}
      {...props}
      style={[
        flavour,
        { fontFamily: fontFamilies[flavour.fontWeight === '500' ? 500 : 400], color: colors[colorName] },
        getDisabledOpacity({ disabled }),
        fontStyle && { fontStyle },
        underline && underlined,
        textTransform && { textTransform },
        style,
      ]}
    />
  );
}

/**
 * Read when a text is drawn, by which time the module has run to its end, so it may stand below
 * its use.
 */
const underlined: TextStyle = { textDecorationLine: 'underline' };
