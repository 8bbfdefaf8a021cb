import type { ComponentProps } from 'react';
import type { TextStyle } from 'react-native';
import { fontFamily } from '@/design/shared/platformStyles';
import { UnstyledText } from '@/design/ui-toolkit/UnstyledText';
import { type AuthColorName, authPalette } from './authPalette';

export type AuthTextProps = ComponentProps<typeof UnstyledText> & {
  align?: TextStyle['textAlign'];
  colorName?: AuthColorName;
  /** One line, cut at its end. */
  ellipsis?: boolean;
  italic?: boolean;
  lineHeight?: number;
  size?: number;
  strikeThrough?: boolean;
  uppercase?: boolean;
  weight?: number;
};

/** Each weight is a typeface of its own. */
const faceOf = (weight: number): string => {
  if (weight === 900) return 'lato-black';
  return weight === 700 ? 'lato-bold' : 'lato-regular';
};

/** The text of the classic pages. */
export function AuthText({
  align,
  colorName,
  ellipsis = false,
  italic = false,
  lineHeight,
  numberOfLines = ellipsis ? 1 : 0,
  size,
  strikeThrough = false,
  style,
  uppercase = false,
  weight = 400,
  ...props
}: AuthTextProps) {
  return (
    <UnstyledText
      {...props}
      ellipsizeMode="tail"
      numberOfLines={numberOfLines}
      style={[
        { fontFamily: fontFamily(faceOf(weight)) },
        // Only what is given: a text inside another takes the rest from it.
        align && { textAlign: align },
        colorName && { color: authPalette[colorName] },
        italic && { fontStyle: 'italic' },
        lineHeight !== undefined && { lineHeight },
        size !== undefined && { fontSize: size },
        strikeThrough && { textDecorationLine: 'line-through' },
        uppercase && { textTransform: 'uppercase' },
        style,
      ]}
    />
  );
}

export function BodyText(props: AuthTextProps) {
  return <AuthText colorName="blue900" size={14} lineHeight={20} weight={400} {...props} />;
}

export function LargeBodyText(props: AuthTextProps) {
  return <AuthText colorName="blue900" size={16} lineHeight={24} weight={400} {...props} />;
}

export function HeadingText(props: AuthTextProps) {
  return <AuthText colorName="blue900" size={24} lineHeight={32} weight={900} {...props} />;
}

/** Stands above a field, or on a button. */
export function FormLabel(props: AuthTextProps) {
  return <AuthText colorName="blue900" {...props} />;
}

const nonBreakingSpace = '\u00a0';

/** Keeps two texts of one line apart, and together. */
export function NonBreakingSpace() {
  return <UnstyledText>{nonBreakingSpace}</UnstyledText>;
}
