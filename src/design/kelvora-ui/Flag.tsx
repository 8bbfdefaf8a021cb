/*
 * Draws a country's flag as a stack of filled vector paths on a 24 × 16 field. Each flag is a list
 * of colour and path pairs, built from the band helpers or the fixed outlines, and painted in list
 * order so that later shapes cover earlier ones. The edge is drawn last, inset by 0.25, half its
 * stroke, so that it stays inside the field.
 */
import { Path, Rect, Svg } from '@/device/vector';
import type { Country } from '@/services/localization/countries';
import { assertNever } from '@/services/primitives/assertNever';
import { colors } from './tokens';

type Shape = readonly [color: string, d: string];

// Bands of the 24 × 16 field, whose corners are rounded.
const whole = 'M4 0h16a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z';
/**
 * The sides run from y up to the corner arcs, which end at 4, so y should not be less than 4.
 */
const upTo = (y: number) => `M0 ${y}V4a4 4 0 0 1 4-4h16a4 4 0 0 1 4 4V${y}z`;
/**
 * Square corners, so the band has to stay between 4 and 12 or it would stick out of the rounded
 * ones.
 */
const between = (from: number, to: number) => `M0 ${from}h24V${to}H0z`;
/**
 * The mirror of upTo: the lower arcs begin at 12, so y should not exceed 12.
 */
const downFrom = (y: number) => `M0 ${y}h24V12a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4z`;
const leftThird = 'M8 0H4a4 4 0 0 0-4 4v8a4 4 0 0 0 4 4h4z';
const middleThird = 'M8 0h8v16H8z';
const rightThird = 'M16 0h4a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-4z';
const cross = 'M7.125 6.5h3.41V3h2.925v3.5h3.415v3H13.46V13h-2.925V9.5h-3.41z';

/**
 * The German bands overlap by 0.002 (5.328 to 5.33, 10.656 to 10.658) so that no gap opens between
 * them. Within one flag each path must differ, since it is also the React key.
 */
const flags: Readonly<Record<Country, readonly Shape[]>> = {
  AT: [
    ['#C8102E', whole],
    ['#fff', between(5, 11)],
  ],
  CH: [
    ['red', whole],
    ['#fff', cross],
  ],
  DE: [
    ['#000', upTo(5.33)],
    ['#D00', between(5.328, 10.658)],
    ['#FFCE00', downFrom(10.656)],
  ],
  ES: [
    ['#AA151B', upTo(5)],
    ['#F1BF00', between(5, 11)],
    ['#AA151B', downFrom(11)],
  ],
  FR: [
    ['#002654', leftThird],
    ['#fff', middleThird],
    ['#CE1126', rightThird],
  ],
  IT: [
    ['#009246', leftThird],
    ['#fff', middleThird],
    ['#CE2B37', rightThird],
  ],
};

/** The flag of a country, 24 × 16. Its light edge keeps white bands visible on a white ground. */
export function Flag({ country }: { country: Country }) {
  const shapes = flags[country] ?? assertNever(country as never);
  return (
    <Svg width={24} height={16} viewBox="0 0 24 16" fill="none">
      {shapes.map(([color, d]) => (
        <Path key={d} d={d} fill={color} />
      ))}
      <Rect x={0.25} y={0.25} width={23.5} height={15.5} rx={3.75} stroke={colors.grey075} strokeWidth={0.5} />
    </Svg>
  );
}
