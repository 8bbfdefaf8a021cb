/*
 * Decodes a merchant's public profile and list of services and gives them one regular shape. The
 * decoder refuses wrong types and unknown distances; the mapper then fills missing parts with
 * empty lists or maps, turns ids into strings and puts the ratings in order. Services have a
 * decoder and mapper of their own, which serve both their own route and the profile. Most objects
 * are `strict`, so a new key from the server is dropped until it is listed here.
 */
import { type Map as ImmutableMap, OrderedMap } from 'immutable';
import { list, map, partial, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, oneOf, optional, weakUnion } from '@/services/codecs/unions';
import { List, Map } from '@/services/collections/immutable';
import { workingDistances } from '../../constants/merchants';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import { governmentIncentiveCodec } from './shared/governmentIncentiveCodec';
import { orEmpty } from './shared/orEmpty';

/**
 * Incentives can stand on the entry or inside its `tag`, and both places use this one codec.
 */
const governmentIncentives = optional(list(governmentIncentiveCodec));

/** The services that a merchant works on. */
export const makeGetMerchantTagsDecoder = () =>
  list(
    strict({
      id: t.number,
      uuid: t.string,
      name: t.string,
      hiresCount: optional(nullable(t.number)),
      governmentIncentives,
      tag: optional(strict({ id: t.number, name: t.string, uuid: t.string, governmentIncentives })),
      workingDistance: map({ target: oneOf('country', 'limitedArea') }),
    }),
  );

/** The service is always found under `tag`, whether the server wrote it there or around it. */
export const makeGetMerchantTagsMapper = () => (tags: t.TypeOf<ReturnType<typeof makeGetMerchantTagsDecoder>>) =>
  tags.map((merchantTag) => {
    // Undefined when the server wrote the service directly into the entry.
    const tag = merchantTag.get('tag');
    // Id, name and uuid are taken together from one level and never mixed. With outer id 1 and a
    // `tag` with id 2, all three come from the `tag`; without a `tag`, the entry's own are used.
    const { id, name, uuid } = (tag ?? merchantTag).toJSON();
    return Map({
      governmentIncentives: merchantTag.get('governmentIncentives') ?? List(),
      hiresCount: merchantTag.get('hiresCount') ?? 0,
      tag: Map({ governmentIncentives: tag?.get('governmentIncentives') ?? List(), id: String(id), name, uuid }),
      workingDistance: merchantTag.get('workingDistance'),
    });
  });

/** A merchant as customers see them. */
export const makeGetMerchantDecoder = () =>
  strict({
    id: t.number,
    uuid: t.string,
    userUuid: optional(t.string),
    slug: t.string,
    name: t.string,
    activityYears: t.number,
    description: optional(t.string),
    directRequestPauseExpirationDate: optional(nullable(t.string)),
    certifiedTags: optional(list(t.string)),
    galleryImages: list(
      strict({
        mimeType: t.string,
        name: t.string,
        path: t.string,
        size: t.number,
        urls: strict({ source: t.string }),
      }),
    ),
    profileImage: optional(strict({ urls: strict({ source: t.string, m: optional(t.string) }) })),
    interview: optional(
      partial({ first: t.string, second: t.string, third: t.string, fourth: t.string, fifth: t.string }),
    ),
    links: strict({ tarvelino: t.string }),
    locality: strict({
      address: optional(t.string),
      city: optional(t.string),
      latitude: t.number,
      longitude: t.number,
    }),
    maximumWorkingDistance: optional(oneOf(...Object.values(workingDistances))),
    prospect: t.boolean,
    rating: strict({
      average: t.number,
      reviewsCount: t.number,
      stats: list(strict({ rating: t.number, reviews: t.number, percentage: t.number })),
    }),
    badges: map({ topPro: list(strict({ type: oneOf('FIRST_SEMESTER', 'YEAR'), year: t.number })) }),
    topPro: t.boolean,
    verified: t.boolean,
    tags: optional(makeGetMerchantTagsDecoder()),
    // They are added later, page by page, and stay in the order in which they come.
    reviews: weakUnion([], OrderedMap<string, ImmutableMap<string, unknown>>()),
  });

/**
 * Turns a decoded merchant into one where lists, interview and profile image are always there to
 * look into.
 */
export const makeGetMerchantMapper = () => {
  // The mapper for services keeps no state, so one instance can serve all merchants mapped by the
  // function below.
  const toTags = makeGetMerchantTagsMapper();
  return (merchant: t.TypeOf<ReturnType<typeof makeGetMerchantDecoder>>) =>
    changeFields(merchant, {
      // The default covers a missing list, which the decoder allows.
      certifiedTags: (tagUuids = List()) => tagUuids,
      id: String,
      // A missing interview becomes an empty map, so looking up one of its answers gives undefined
      // instead of failing.
      interview: (interview) => orEmpty(interview),
      profileImage: (image) => orEmpty(image),
      // `sortBy` goes from low to high, so the rating is negated to get the best first: 3, 5, 4
      // becomes 5, 4, 3. The result is a new list and the decoded one stays unchanged.
      rating: (rating) => changeFields(rating, { stats: (stats) => stats.sortBy((stat) => -stat.get('rating')) }),
      // Without the default, `toTags` would call `map` on undefined for a merchant without
      // services.
      tags: (tags = List()) => toTags(tags),
      // `||` and not `??`, because an empty string must become null just like a missing uuid.
      userUuid: (uuid) => uuid || null,
    });
};

/**
 * `UPDATE` and `UPDATE_WITH_UUID` have the same method and the same form of path; they differ in
 * the name of the parameter, and so in which one the caller has to pass.
 */
export const merchants = {
  ASK_FOR_REVIEW: defineRoute('POST', 'merchants/:merchantId/reviews/actions/survey'),
  DECLINE_DIRECT_REQUEST: defineRoute('PATCH', 'merchants/:merchantUuid/requests/:requestUuid'),
  DELETE: defineRoute('DELETE', 'public/merchants/:merchantUuid'),
  GET: defineRoute('GET', 'aggregate/public/merchants/:merchantUuid', {
    makeDecoder: makeGetMerchantDecoder,
    makeMapper: makeGetMerchantMapper,
  }),
  GET_MERCHANT_TAGS: defineRoute('GET', 'public/merchants/:merchantUuid/tags', {
    makeDecoder: makeGetMerchantTagsDecoder,
    makeMapper: makeGetMerchantTagsMapper,
  }),
  GET_TAXONOMY_TREE: defineRoute('GET', 'aggregate/merchant/subscription-taxonomy-tree'),
  GET_VERIFICATION_STATUS: defineRoute('GET', 'merchants/:merchantId'),
  UPDATE: defineRoute('PATCH', 'merchants/:merchantId'),
  UPDATE_WITH_UUID: defineRoute('PATCH', 'merchants/:merchantUuid'),
};
