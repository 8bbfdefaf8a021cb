import type { ExtendedWorkingDistance } from '../../../constants/merchants';

/** The map's zoom level that shows a working area of that radius in kilometres; nothing for one that isn't offered. */
// biome-ignore format: a line a zoom level
export const workingDistanceToZoom: Readonly<Record<string, number>> = {
  1: 13,
  2: 12, 3: 12,
  4: 11, 5: 11, 6: 11, 7: 11, 8: 11,
  9: 10, 10: 10, 15: 10,
  20: 9, 25: 9, 30: 9,
  35: 8, 40: 8, 45: 8, 50: 8,
  60: 7, 70: 7, 80: 7, 90: 7, 100: 7,
  150: 6, 200: 6, 250: 6,
  300: 5,
  unlimited: 4,
} satisfies Record<ExtendedWorkingDistance, number>;

/** How many degrees of latitude and of longitude the map shows at a zoom level. */
export const zoomToDelta: Readonly<Record<number, number>> = {
  13: 0.028124999999999997,
  12: 0.056249999999999994,
  11: 0.11249999999999999,
  10: 0.22499999999999998,
  9: 0.44999999999999996,
  8: 1.125,
  7: 2.25,
  6: 4.5,
  5: 6.75,
  4: 6.75,
};
