import { defineRoute } from '../defineRoute';

export const suggestions = {
  SERVICES: defineRoute('GET', 'search/services'),
  TAGS: defineRoute('GET', 'search/tags'),
};
