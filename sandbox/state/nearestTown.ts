/*
 * Finds the town closest to a point and builds on it the location that records keep.
 */
import type { Location, Town } from '../data/types/places.ts';
import type { Coordinates } from '../data/types/primitives.ts';
import type { State } from '../data/types/state.ts';
import { distanceBetween } from './distanceBetween.ts';

export function nearestTown({ towns }: State, point: Coordinates): Town {
  // Sorts a copy, because sorting in place would reorder the state's own towns; of equally distant
  // towns the earlier one wins.
  const [nearest] = [...towns].sort((one, other) => distanceBetween(one, point) - distanceBetween(other, point));
  if (nearest === undefined) throw new Error('There are no towns');
  return nearest;
}

/** A place as the app sends it: the geocoder's whole text, of which records keep the street. */
export function locate(state: State, fullAddress: string, { latitude, longitude }: Coordinates): Location {
  const { id: townId, city } = nearestTown(state, { latitude, longitude });
  const [street = ''] = fullAddress.split(',');
  // With the city Roma, "Via Appia 1, Roma" keeps "Via Appia 1", while "Roma, Italia" gives null.
  return { townId, latitude, longitude, address: street === '' || street.startsWith(city) ? null : street };
}
