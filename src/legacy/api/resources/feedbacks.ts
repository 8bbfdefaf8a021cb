/*
 * Declares the route that posts a user's feedback.
 */
import { defineRoute } from '../defineRoute';

export const feedbacks = {
  SEND: defineRoute('POST', 'users-feedback'),
};
