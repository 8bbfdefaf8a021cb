/*
 * Draws a star on a grid of 24 by 24 that is scaled to `size`, and formats ratings as text.
 */
import { Polygon, Svg } from '@/device/vector';
import type { Skinned } from './skin';

const whole = '12,1.1 14.8,8.7 22.9,9 16.6,14.1 18.8,21.9 12,17.4 5.2,21.9 7.4,14.1 1.1,9 9.2,8.7';
/**
 * The corners of `whole` up to the middle, closed by a straight line at x = 12. It is laid over a
 * star in the empty colour, so both must keep the same corners.
 */
const leftHalf = '12,1.1 12,17.4 5.2,21.9 7.4,14.1 1.1,9 9.2,8.7';

export type StarProps = { kind: 'empty' | 'full' | 'half'; size: number };

export function Star<ColorName extends string>({
  skin: { colors, roles },
  kind,
  size,
}: StarProps & Skinned<ColorName>) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Polygon points={whole} fill={colors[kind === 'full' ? roles.star : roles.rule]} />
      {kind === 'half' && <Polygon points={leftHalf} fill={colors[roles.star]} />}
    </Svg>
  );
}

/** Rounded to the nearest tenth, halves up, and always with one decimal. */
export const formatRating = (rating: number): string => (Math.round(Number((rating * 10).toFixed(6))) / 10).toFixed(1);
