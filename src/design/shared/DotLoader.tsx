import { StyleSheet, View } from 'react-native';
import { LitDots } from './LitDots';
import type { Skinned } from './skin';
import { useSpokenTexts } from './spokenTexts';

export type DotLoaderProps<ColorName extends string> = {
  colorName?: ColorName;
  /** Diameter of a dot. */
  size?: number;
  /** For dots within something that says by itself that it is busy. */
  silent?: boolean;
};

/** Three dots that light up in turn. */
export function DotLoader<ColorName extends string>({
  skin,
  colorName = skin.roles.accentPressed,
  size = 16,
  silent = false,
}: DotLoaderProps<ColorName> & Skinned<ColorName>) {
  const spoken = useSpokenTexts();
  const dot = {
    width: size,
    height: size,
    borderRadius: size / 2,
    marginHorizontal: size / 4,
    backgroundColor: skin.colors[colorName],
  };
  return (
    <View
      {...(!silent && { accessible: true, role: 'progressbar', 'aria-label': spoken.loading })}
      style={[styles.row, { width: size * 4.5 }]}
    >
      <LitDots duration={1500} style={dot} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
