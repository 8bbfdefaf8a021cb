/*
 * Holds merchants by id and fills them from several sources: normalized tables, a single merchant
 * that was read, and tags and reviews that come later. Tags and reviews know their merchant by
 * uuid alone, so they go through changeByUuid, which finds the id first.
 */
import { Map as ImmutableMap, type List, OrderedMap } from 'immutable';
import { findByUuid } from '../../../constants/finders';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { changeRecord, keepEqual, mergeRecords } from '../records';
import { type MerchantModel, toMerchant } from './MerchantModel';
import { MERCHANT_GOT, MOST_QUOTED_MERCHANT_TAGS_GOT, PUBLIC_REVIEWS_GOT } from './merchantActions';

type Merchants = ImmutableMap<string, MerchantModel>;
type Tags = { merchantUuid: string; tags: List<ImmutableMap<string, unknown>> };
type Reviews = { merchantUuid: string; reviews: Iterable<ImmutableMap<string, unknown>> };

/**
 * Searches the records one by one, as the table isn't keyed by uuid. A uuid that nobody here has
 * leaves the table as it is, so tags or reviews that come before their merchant are dropped.
 */
const changeByUuid = (
  merchants: Merchants,
  uuid: string,
  change: (merchant: MerchantModel) => MerchantModel,
): Merchants => {
  const id = merchants.findKey(findByUuid(uuid));
  return id === undefined
    ? merchants
    : changeRecord(merchants, id, (merchant) => keepEqual(merchant, change(merchant)));
};

/** The merchants whom customers came across, by id. */
export const merchantsReducer = createReducer<Merchants>(ImmutableMap(), {
  [ENTITIES_NORMALIZED]: (merchants, tables: NormalizedEntities) =>
    mergeRecords(merchants, tables.merchants, toMerchant),
  // The merchant must be a finished record already: unlike the tables above, it doesn't pass
  // through toMerchant.
  [MERCHANT_GOT]: (merchants, merchant: MerchantModel) =>
    merchants.set(merchant.get('id'), keepEqual(merchants.get(merchant.get('id')), merchant)),
  [MOST_QUOTED_MERCHANT_TAGS_GOT]: (merchants, { merchantUuid, tags }: Tags) =>
    changeByUuid(merchants, merchantUuid, (merchant) => merchant.set('tags', tags)),
  // Reviews add up over several answers. One with a known uuid is replaced in its place and a new
  // one goes to the end: a and b, then b and c, give a, b, c.
  [PUBLIC_REVIEWS_GOT]: (merchants, { merchantUuid, reviews }: Reviews) =>
    changeByUuid(merchants, merchantUuid, (merchant) =>
      merchant.update('reviews', (held) =>
        (held ?? OrderedMap()).merge([...reviews].map((review) => [String(review.get('uuid')), review])),
      ),
    ),
});
