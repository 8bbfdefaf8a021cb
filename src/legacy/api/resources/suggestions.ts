/*
 * Describes the searches for services and tags. An answer is first decoded as a list with numeric
 * ids, then mapped so that the store gets the ids as strings.
 */
import { list, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { optional } from '@/services/codecs/unions';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import { keepKnownFlags, knownTagFeatureFlags } from '../knownFeatures';

const suggestion = { id: t.number, name: t.string, uuid: t.string, uuid_nodash: t.string };

export const makeGetServicesDecoder = () => list(strict(suggestion));

/**
 * Works on the decoded list, so its input type follows the decoder: an id of 401 becomes "401".
 */
export const makeGetServicesMapper = () => (services: t.TypeOf<ReturnType<typeof makeGetServicesDecoder>>) =>
  services.map((service) => changeFields(service, { id: String }));

export const makeGetTagsDecoder = () => list(strict({ ...suggestion, features: optional(list(t.string)) }));

/**
 * Besides the id, features are reduced to the flags in knownTagFeatureFlags. The decoder lets
 * features be absent, so keepKnownFlags has to cope with undefined.
 */
export const makeGetTagsMapper = () => (tags: t.TypeOf<ReturnType<typeof makeGetTagsDecoder>>) =>
  tags.map((tag) => changeFields(tag, { features: keepKnownFlags(knownTagFeatureFlags), id: String }));

export const suggestions = {
  SERVICES: defineRoute('GET', 'search/services', {
    makeDecoder: makeGetServicesDecoder,
    makeMapper: makeGetServicesMapper,
  }),
  TAGS: defineRoute('GET', 'search/tags', { makeDecoder: makeGetTagsDecoder, makeMapper: makeGetTagsMapper }),
};
