import { defineRoute } from '../defineRoute';

export const requests = {
  CREATE: defineRoute('POST', 'requests'),
  UPDATE: defineRoute('PATCH', 'requests/:requestId'),
};
