/*
 * Describes the route that reads the whole tree of categories, service groups and services. The
 * decoder checks every level in one go, and the mapper then walks down the same levels to turn
 * each numeric id into a string.
 */
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';

const service = map({ id: t.number, name: t.string });
const serviceGroup = map({ id: t.number, name: t.string, services: list(service) });

/**
 * Every size of the picture is required: a category without one of them gets the answer refused.
 */
const imagePath = map({
  mimeType: t.string,
  name: t.string,
  path: t.string,
  size: t.number,
  urls: map({ l: t.string, m: t.string, s: t.string, source: t.string, xl: t.string, xs: t.string }),
});

/** The categories with all that hangs below them, as a new merchant looks through them. */
export const makeGetTaxonomyTreeDecoder = () =>
  list(map({ id: t.number, imagePath, name: t.string, serviceGroups: list(serviceGroup), slug: t.string }));

/**
 * Handles a group together with its services, so group 301 with service 401 comes out as "301"
 * with "401".
 */
const toServiceGroup = (group: t.TypeOf<typeof serviceGroup>) =>
  changeFields(group, {
    id: String,
    services: (services) => services.map((item) => changeFields(item, { id: String })),
  });

/**
 * Converts the category's own id and leaves the lower levels to toServiceGroup; the picture passes
 * unchanged.
 */
export const makeGetTaxonomyTreeMapper = () => (tree: t.TypeOf<ReturnType<typeof makeGetTaxonomyTreeDecoder>>) =>
  tree.map((category) => changeFields(category, { id: String, serviceGroups: (groups) => groups.map(toServiceGroup) }));

export const taxonomy = {
  QUERY: defineRoute('GET', 'aggregate/merchant/subscription-taxonomy-tree', {
    makeDecoder: makeGetTaxonomyTreeDecoder,
    makeMapper: makeGetTaxonomyTreeMapper,
  }),
};
