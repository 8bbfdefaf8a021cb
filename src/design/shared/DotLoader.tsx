import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from './platformStyles';
import type { Skinned } from './skin';
import { useSpokenTexts } from './spokenTexts';

export type DotLoaderProps<ColorName extends string> = {
  colorName?: ColorName;
  /** Diameter of a dot. */
  size?: number;
  /** For dots within something that says by itself that it is busy. */
  silent?: boolean;
};

const duration = 1500;

/** How visible each dot is at these points of a round. Before the first all are transparent. */
const progress = [0, 0.17, 0.33, 0.5, 0.67, 0.83, 1];
const dots = [
  [0, 0, 0.5, 1, 0.5, 0, 0],
  [0, 0, 0, 0.5, 1, 0.5, 0],
  [0, 0, 0, 0, 0.5, 1, 0.5],
] as const;

/** Three dots that light up in turn. */
export function DotLoader<ColorName extends string>({
  skin,
  colorName = skin.roles.accentPressed,
  size = 16,
  silent = false,
}: DotLoaderProps<ColorName> & Skinned<ColorName>) {
  const [value] = useState(() => new Animated.Value(0));
  const spoken = useSpokenTexts();
  useEffect(() => {
    const round = Animated.timing(value, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [value]);
  const dot = {
    width: size,
    height: size,
    borderRadius: size / 2,
    marginHorizontal: size / 4,
    backgroundColor: skin.colors[colorName],
  };
  return (
    <Animated.View
      {...(!silent && { role: 'progressbar', 'aria-label': spoken.loading })}
      style={[styles.row, { width: size * 4.5 }]}
    >
      {dots.map((opacities) => (
        <Animated.View
          key={opacities.indexOf(1)}
          style={[dot, { opacity: value.interpolate({ inputRange: progress, outputRange: [...opacities] }) }]}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
