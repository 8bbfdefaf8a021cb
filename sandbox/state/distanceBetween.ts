/*
 * Computes great-circle distance with the haversine formula, on a sphere whose radius in
 * kilometres sets the unit of the result.
 */
import type { Coordinates } from '../data/types/primitives.ts';

const earthRadius = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres as the crow flies, to one decimal place. */
export function distanceBetween(one: Coordinates, other: Coordinates): number {
  const latitude = radians(other.latitude - one.latitude) / 2;
  const longitude = radians(other.longitude - one.longitude) / 2;
  const chord =
    Math.sin(latitude) ** 2 +
    Math.cos(radians(one.latitude)) * Math.cos(radians(other.latitude)) * Math.sin(longitude) ** 2;
  // Rounds in tenths: 12.34 becomes 123.4, then 123, then 12.3.
  return Math.round(2 * earthRadius * Math.asin(Math.sqrt(chord)) * 10) / 10;
}
