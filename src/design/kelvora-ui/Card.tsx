/*
 * A View with one of two looks: none at all, or a white, bordered and raised card. The caller's
 * style comes last and wins over the look.
 */
import { View, type ViewProps } from 'react-native';
import { colors, elevations } from './tokens';

const looks = {
  transparent: undefined,
  'z1-b1px-grey050': {
    backgroundColor: colors.white900,
    borderColor: colors.grey050,
    borderWidth: 1,
    borderRadius: 8,
    ...elevations.elevation1,
  },
} as const;

export type CardProps = ViewProps & { kind: keyof typeof looks };

export function Card({ kind, style, ...props }: CardProps) {
  return <View {...props} style={[looks[kind], style]} />;
}
