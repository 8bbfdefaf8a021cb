import { defineRoute } from '../defineRoute';

export const tags = {
  GET: defineRoute('GET', 'tags/:tagUuid'),
  GET_RECOMMENDATIONS: defineRoute('GET', 'recommendations/tags'),
  QUERY: defineRoute('GET', 'tags'),
};
