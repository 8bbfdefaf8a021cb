/*
 * Routes for a user's transactions: the list is read through an aggregate path, changes go to the
 * user's own one.
 */
import { defineRoute } from '../defineRoute';

export const transactions = {
  CREATE: defineRoute('POST', 'users/self/transactions'),
  DELETE: defineRoute('DELETE', 'users/self/transactions/:transactionId'),
  PATCH: defineRoute('PATCH', 'users/self/transactions/:transactionId'),
  QUERY: defineRoute('GET', 'aggregate/global/users/self/transactions'),
};
