import type { ReactNode } from 'react';
import { type GestureResponderEvent, Text, type TextProps, type TextStyle } from 'react-native';
import { fontFamily } from '@/design/shared/platformStyles';
import { platform } from '@/device/platform';
import { type ColorName, colors, isNewColor, newColors, type TextColorName } from '../theme/colors';
import { disabled } from '../theme/disabled';
import type { TextAlign } from '../theme/typography';
import type { TypographyStyles } from './typographyStyles';

/** What a text says by its colour, the first that is set. */
const flags = {
  accent: 'lightBlue900',
  alert: 'red900',
  secondary: 'blue600',
  success: 'green900',
  warning: 'yellow900',
} as const satisfies Record<string, ColorName>;

type Flag = keyof typeof flags;
const flagNames = Object.keys(flags) as Flag[];

type Look = Partial<Record<Flag, boolean>> &
  Partial<TypographyStyles> & {
    align?: TextAlign;
    /** Of the regular styles; the others are as heavy as they get. */
    bold?: boolean;
    /** A colour value, for where no name and no flag is given. */
    color?: string;
    colorName?: TextColorName;
    disabled?: boolean;
    fontStyle?: TextStyle['fontStyle'];
    strikeThrough?: boolean;
  };

export type TypographyProps = Look &
  Pick<
    TextProps,
    'adjustsFontSizeToFit' | 'allowFontScaling' | 'aria-label' | 'role' | 'selectable' | 'style' | 'testID'
  > & {
    children?: ReactNode;
    /** One line, cut at its end. */
    ellipsis?: boolean;
    onClick?: (event: GestureResponderEvent) => void;
    onTap?: (event: GestureResponderEvent) => void;
    // These say what a text is; a phone draws it no differently.
    breakWord?: boolean;
    link?: boolean;
    newLine?: boolean;
  };

const colorOf = ({ color, colorName, ...look }: Look): string => {
  if (colorName) return isNewColor(colorName) ? newColors[colorName] : colors[colorName];
  const flag = flagNames.find((name) => look[name]);
  return flag ? colors[flags[flag]] : (color ?? colors.blue900);
};

/** The look of a text, also for what isn't drawn by `TypographyBase`. */
export const baseTypographyStyle = (look: Look): TextStyle => {
  const { nativeFontFamily = 'lato-regular', typographyWeight = 400 } = look;
  const isBold = look.bold && nativeFontFamily === 'lato-regular';
  const weight = isBold ? 700 : typographyWeight;
  return {
    ...disabled(look),
    color: colorOf(look),
    fontFamily: fontFamily(isBold ? 'lato-bold' : nativeFontFamily),
    fontSize: look.typographyFontSize,
    fontStyle: look.fontStyle ?? 'normal',
    // Android would look for a weight that the one font file doesn't have.
    fontWeight: platform.os === 'ios' ? weight : 400,
    lineHeight: look.typographyLineHeight,
    textAlign: look.align ?? 'left',
    textDecorationLine: look.strikeThrough ? 'line-through' : undefined,
  };
};

/** Every text of the older screens. */
export function TypographyBase({
  adjustsFontSizeToFit,
  allowFontScaling,
  'aria-label': label,
  children,
  ellipsis,
  link,
  onClick,
  onTap,
  role,
  selectable,
  style,
  testID,
  ...look
}: TypographyProps) {
  const onPress = onClick ?? onTap;
  return (
    <Text
      {...(onPress && { 'aria-disabled': look.disabled, onPress })}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      allowFontScaling={allowFontScaling}
      aria-label={label}
      ellipsizeMode="tail"
      numberOfLines={ellipsis ? 1 : undefined}
      role={role ?? (onPress && (link ? 'link' : 'button'))}
      selectable={selectable}
      style={[baseTypographyStyle(look), style]}
      testID={testID}
    >
      {children}
    </Text>
  );
}
