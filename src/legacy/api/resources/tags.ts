/*
 * Describes the routes that read tags: a list, a single tag and recommendations. Each has a
 * decoder for what the server sends and a mapper that takes the decoded value and turns numeric
 * ids into strings. The type of a mapper's input is derived from its decoder, so a field changed
 * in one is checked in the other.
 */
import { list, map, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { optional } from '@/services/codecs/unions';
import { List } from '@/services/collections/immutable';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import { keepKnownFlags, knownTagFeatureFlags } from '../knownFeatures';
import { governmentIncentiveCodec } from './shared/governmentIncentiveCodec';

export const makeGetTagsDecoder = () =>
  list(strict({ id: t.number, name: t.string, service: t.number, uuid: t.string }));

/**
 * Both ids change, as service is the id of another record: id 501 with service 401 becomes "501"
 * with "401".
 */
export const makeGetTagsMapper = () => (tags: t.TypeOf<ReturnType<typeof makeGetTagsDecoder>>) =>
  tags.map((tag) => changeFields(tag, { id: String, service: String }));

/**
 * Features must be present here, whereas governmentIncentives may be left out.
 */
export const makeGetTagDecoder = () =>
  map({
    active: t.boolean,
    features: list(t.string),
    governmentIncentives: optional(list(governmentIncentiveCodec)),
    id: t.number,
    name: t.string,
    requirePreciseLocation: t.boolean,
    service: t.number,
    slug: t.string,
    uuid: t.string,
  });

export const makeGetTagMapper = () => (tag: t.TypeOf<ReturnType<typeof makeGetTagDecoder>>) =>
  changeFields(tag, {
    features: keepKnownFlags(knownTagFeatureFlags),
    // The default turns missing incentives into an empty list, so readers can loop without asking
    // first.
    governmentIncentives: (incentives = List()) => incentives,
    id: String,
    service: String,
  });

export const makeGetRecommendationsDecoder = () => list(strict({ id: t.number, name: t.string, uuid: t.string }));

export const makeGetRecommendationsMapper =
  () => (recommendations: t.TypeOf<ReturnType<typeof makeGetRecommendationsDecoder>>) =>
    recommendations.map((tag) => changeFields(tag, { id: String }));

export const tags = {
  GET: defineRoute('GET', 'tags/:tagUuid', { makeDecoder: makeGetTagDecoder, makeMapper: makeGetTagMapper }),
  GET_RECOMMENDATIONS: defineRoute('GET', 'recommendations/tags', {
    makeDecoder: makeGetRecommendationsDecoder,
    makeMapper: makeGetRecommendationsMapper,
  }),
  QUERY: defineRoute('GET', 'tags', { makeDecoder: makeGetTagsDecoder, makeMapper: makeGetTagsMapper }),
};
