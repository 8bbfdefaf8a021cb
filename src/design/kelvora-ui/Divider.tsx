/*
 * Draws the shared divider line, or two of them with a band of 6 between.
 */
import { View } from 'react-native';
import { type DividerProps as Props, Divider as SharedDivider } from '../shared/Divider';
import { skin } from './skin';
import { colors, type KelvoraColorName } from './tokens';

export type DividerProps = Props<KelvoraColorName> & {
  /** "double" is a pale band between two lines. */
  kind?: 'flat' | 'double';
};

export function Divider({ kind = 'flat', style, ...props }: DividerProps) {
  // Carries no style: in the double form the caller's style belongs to the frame, and on the lines
  // it would apply twice more.
  const line = <SharedDivider skin={skin} {...props} />;
  if (kind === 'flat') return <SharedDivider skin={skin} {...props} style={style} />;
  return (
    <View style={[{ flexShrink: 0 }, style]}>
      {line}
      <View style={{ height: 6, backgroundColor: colors.grey025 }} />
      {line}
    </View>
  );
}
