/*
 * Keeps a list of tags for each merchant, sorted by tag name. One action puts a single tag into a
 * merchant's list, the other replaces the whole list, and both sort before they store.
 */
import { Map as ImmutableMap, List } from 'immutable';
import type { TagPreference } from '../../../api/resources/merchantTags';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';
import { findByTagUuid } from './findByTagUuid';

export const MERCHANT_TAG_GOT = 'MERCHANT_TAG_GOT';

type MerchantTags = ImmutableMap<string, List<TagPreference>>;

const sort = (tags: List<TagPreference>): List<TagPreference> => tags.sortBy((tag) => String(tag.get('tagName')));

/** The services that merchants work on, by the merchant's uuid. */
export const merchantTagsReducer = createReducer<MerchantTags>(ImmutableMap(), {
  // The old entry with the same tagUuid is dropped before the new one is pushed, so a tag that
  // comes again is replaced, not doubled. A merchant without a list starts from an empty one.
  [MERCHANT_TAG_GOT]: (tags, { merchantTag, merchantUuid }: { merchantTag: TagPreference; merchantUuid: string }) =>
    tags.update(merchantUuid, List(), (held) =>
      keepEqual(held, sort(held.filterNot(findByTagUuid(merchantTag.get('tagUuid'))).push(merchantTag))),
    ),
  MERCHANT_TAGS_GOT: (
    tags,
    { merchantTags, merchantUuid }: { merchantTags: List<TagPreference>; merchantUuid: string },
  ) => tags.set(merchantUuid, keepEqual(tags.get(merchantUuid), sort(merchantTags))),
});
