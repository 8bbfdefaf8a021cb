/*
 * Gives a tag in two sizes, a short reference and the fuller record built upon it.
 */
import type { Tag } from '../data/types/catalogue.ts';

/** A tag as others refer to it. */
export const tagReference = ({ id, name, serviceId, uuid }: Tag) => ({ id, name, service: serviceId, uuid });

/**
 * governmentIncentives is left out when the list is empty.
 */
export const tagRecord = (tag: Tag) => ({
  ...tagReference(tag),
  active: tag.active,
  features: tag.features,
  requirePreciseLocation: tag.requirePreciseLocation,
  slug: tag.slug,
  ...(tag.governmentIncentives.length > 0 && { governmentIncentives: tag.governmentIncentives }),
});
