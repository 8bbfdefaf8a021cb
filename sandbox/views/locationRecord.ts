import type { Location } from '../data/types/places.ts';
import type { State } from '../data/types/state.ts';
import { related } from '../state/find.ts';

/** Where a job is or a merchant works: the town with the exact point in it. */
export function locationRecord(state: State, { townId, address, latitude, longitude }: Location) {
  const { id, slug, city, zip, province } = related(state.towns, townId);
  return { id, slug, address, city, zip, latitude, longitude, province };
}
