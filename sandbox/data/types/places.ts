/*
 * Describes places as coordinates with something added, from a province up to a geocoder's hit. A
 * town holds its whole province, while locations and addresses only carry a townId.
 */
import type { Coordinates } from './primitives.ts';

export type Province = Coordinates & { id: number; name: string; shortName: string };

export type Town = Coordinates & { id: number; slug: string; city: string; zip: string; province: Province };

/** A point in or near a known town. */
export type Location = Coordinates & { townId: number; address: string | null };

export const addressTypes = [
  'administrative_area_level_1',
  'administrative_area_level_2',
  'administrative_area_level_3',
  'country',
  'locality',
  'neighborhood',
  'point_of_interest',
  'political',
  'postal_code',
  'route',
  'street_address',
  'street_number',
] as const;
/**
 * Follows the array, whose "as const" keeps the literals; without it this would be plain string.
 */
export type AddressType = (typeof addressTypes)[number];

/** A hit of the geocoder. */
export type Address = Coordinates & { addressType: AddressType; fullAddress: string; townId: number };
