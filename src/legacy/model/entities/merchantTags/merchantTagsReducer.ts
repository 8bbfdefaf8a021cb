import { Map as ImmutableMap, List } from 'immutable';
import { createReducer } from '../../createReducer';
import { findByTagUuid } from './findByTagUuid';

/** A merchant's settings for one service, as the API client gives them. */
export type MerchantTag = ImmutableMap<string, unknown>;

type MerchantTags = ImmutableMap<string, List<MerchantTag>>;

const sort = (tags: List<MerchantTag>): List<MerchantTag> => tags.sortBy((tag) => String(tag.get('tagName')));

/** The services that merchants work on, by the merchant's uuid. */
export const merchantTagsReducer = createReducer<MerchantTags>(ImmutableMap(), {
  MERCHANT_TAG_GOT: (tags, { merchantTag, merchantUuid }: { merchantTag: MerchantTag; merchantUuid: string }) =>
    tags.update(merchantUuid, List(), (held) =>
      sort(held.filterNot(findByTagUuid(merchantTag.get('tagUuid'))).push(merchantTag)),
    ),
  MERCHANT_TAGS_GOT: (
    tags,
    { merchantTags, merchantUuid }: { merchantTags: List<MerchantTag>; merchantUuid: string },
  ) => tags.set(merchantUuid, sort(merchantTags)),
});
