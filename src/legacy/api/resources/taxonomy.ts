import { defineRoute } from '../defineRoute';

export const taxonomy = {
  QUERY: defineRoute('GET', 'aggregate/merchant/subscription-taxonomy-tree'),
};
