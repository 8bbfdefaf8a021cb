/*
 * Draws a track and, inside it, a bar whose width is the share of the range that `value` has
 * reached. Height and track colour come from the caller, the bar's colour from the skin.
 */
import { StyleSheet, View } from 'react-native';
import type { Skinned } from './skin';

export type ProgressBarProps<Size extends string> = { value: number; min?: number; max?: number; size?: Size };

/** Between 0 and 1. A range without an extent, as before the number of steps is known, counts as nothing done. */
export const shareOf = ({ value, min = 0, max = 100 }: { value: number; min?: number; max?: number }): number =>
  max > min ? Math.min(Math.max((value - min) / (max - min), 0), 1) : 0;

type Look<ColorName extends string> = { height: number; trackColorName: ColorName };

/** As wide as its parent. */
export function ProgressBar<ColorName extends string>({
  skin: { colors, roles },
  height,
  trackColorName,
  value,
  min = 0,
  max = 100,
}: Omit<ProgressBarProps<never>, 'size'> & Look<ColorName> & Skinned<ColorName>) {
  // Half the height as radius gives round ends. Track and bar share it, and the track cuts off
  // what would stand out at its corners.
  const shape = { height, borderRadius: height / 2 };
  // With `value` 3, `min` 1 and `max` 5 this is 2 / 4, so the bar is 50% wide.
  const share = shareOf({ value, min, max });
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      style={[styles.track, shape, { backgroundColor: colors[trackColorName] }]}
    >
      <View style={[shape, { width: `${share * 100}%`, backgroundColor: colors[roles.accent] }]} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { alignSelf: 'stretch', overflow: 'hidden' } });
