/*
 * Declares the routes for a customer's requests. Reading goes through the `aggregate/customer`
 * paths, while changes, deletion and the details on hiring go to `requests/:requestId`.
 */
import { defineRoute } from '../defineRoute';

export const customerRequests = {
  ADD_HIRE_DETAILS: defineRoute('POST', 'requests/:requestId/hiredFlow/hireDetails'),
  ADD_NO_HIRE_DETAILS: defineRoute('POST', 'requests/:requestId/hiredFlow/noHireDetails'),
  DELETE: defineRoute('DELETE', 'requests/:requestId'),
  GET: defineRoute('GET', 'aggregate/customer/requests/:requestId'),
  QUERY: defineRoute('GET', 'aggregate/customer/requests'),
  UPDATE: defineRoute('PATCH', 'requests/:requestId'),
};
