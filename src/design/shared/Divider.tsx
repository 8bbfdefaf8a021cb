/*
 * Draws a line of height 1 in a named colour of the skin.
 */
import { View, type ViewProps } from 'react-native';
import type { Skinned } from './skin';

export type DividerProps<ColorName extends string> = ViewProps & { colorName?: ColorName };

/** A thin line across its parent. */
export function Divider<ColorName extends string>({
  skin,
  colorName = skin.roles.rule,
  style,
  ...props
}: DividerProps<ColorName> & Skinned<ColorName>) {
  // `style` comes last, so a caller can override the height or colour. Without `flexShrink: 0` a
  // crowded column could squeeze the line away.
  return <View {...props} style={[{ height: 1, flexShrink: 0, backgroundColor: skin.colors[colorName] }, style]} />;
}
