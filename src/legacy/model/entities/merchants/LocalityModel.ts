import type { MapOf } from 'immutable';
import { nl2s } from '../../../utils/text';
import { BaseModel, getInstance } from '../getInstance';

/** Where a merchant works from, or where a job is to be done. */
export type LocalityModel = MapOf<{
  address?: string;
  city: string;
  latitude: number;
  longitude: number;
  province: MapOf<{ name: string; shortName: string }>;
  zip: string;
}>;

/** An address is written on one line. */
export const map = (locality: { address?: string | null }) => ({
  ...locality,
  address: locality.address ? nl2s(locality.address) : locality.address,
});

export const toLocality = (raw: unknown): LocalityModel => getInstance(raw, BaseModel, map);
