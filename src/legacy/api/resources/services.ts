/*
 * Describes GET routes that look up services, passing no decoder or mapper for their answers.
 */
import { defineRoute } from '../defineRoute';

export const services = {
  GET_BY_GROUP: defineRoute('GET', 'subscription-categories/:categoryId/service-groups/:serviceGroupId/services'),
  GET_BY_RELATION: defineRoute('GET', 'services'),
  GET_RECOMMENDED: defineRoute('GET', 'service-recommendations'),
};
