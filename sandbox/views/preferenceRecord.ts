/*
 * Shows a preference with the tag's uuid and name in place of its id.
 */
import type { Preference } from '../data/types/merchants.ts';
import type { State } from '../data/types/state.ts';
import { related } from '../state/find.ts';

/** A merchant's settings for one tag. */
export function preferenceRecord(state: State, { merchantId: _, tagId, ...settings }: Preference) {
  const { uuid, name } = related(state.tags, tagId);
  // settings no longer holds merchantId or tagId.
  return { tagUuid: uuid, tagName: name, ...settings };
}
