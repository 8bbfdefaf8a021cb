/*
 * Draws two sign-in marks as vector images of fixed size. One is a single path in the caller's
 * colour, the other is put together from four pieces with colours of their own.
 */
import { Path, Svg } from '@/device/vector';

/**
 * The disc has a radius of 8 around x = 8.5, so it spans 0.5 to 16.5 and needs the box of 17.
 */
const facebook =
  'M16.5 8.05a8 8 0 1 0-9.25 7.9v-5.59H5.22V8.05h2.03V6.29c0-2 1.2-3.11 3.02-3.11.88 0 1.8.16 1.8.16V5.3h-1.02c-.99 0-1.3.62-1.3 1.25v1.5h2.22l-.36 2.31H9.75v5.59a8 8 0 0 0 6.75-7.9z';

/**
 * Pairs of a fill and its path. No colour occurs twice, which lets it serve as the key.
 */
const google = [
  [
    '#4285F4',
    'M15.68 8.18c0-.57-.05-1.11-.14-1.64H8v3.1h4.3a3.68 3.68 0 0 1-1.6 2.41v2.02h2.6c1.52-1.4 2.38-3.46 2.38-5.89z',
  ],
  [
    '#34A853',
    'M8 16c2.16 0 3.97-.71 5.3-1.93l-2.6-2.02c-.72.48-1.63.77-2.7.77-2.08 0-3.85-1.4-4.48-3.3H.86v2.07A8 8 0 0 0 8 16z',
  ],
  ['#FBBC05', 'M3.52 9.52a4.8 4.8 0 0 1 0-3.04V4.41H.86a8 8 0 0 0 0 7.18l2.66-2.07z'],
  ['#EA4335', 'M8 3.18c1.18 0 2.23.4 3.06 1.2l2.3-2.3A8 8 0 0 0 .86 4.41l2.66 2.07C4.15 4.58 5.92 3.18 8 3.18z'],
] as const;

/** A disc with the letter cut out. */
export function FacebookMark({ color }: { color: string }) {
  return (
    <Svg width={17} height={16} viewBox="0 0 17 16" fill="none">
      <Path d={facebook} fill={color} />
    </Svg>
  );
}

export function GoogleMark() {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
      {google.map(([color, d]) => (
        <Path key={color} d={d} fill={color} />
      ))}
    </Svg>
  );
}
