/*
 * Describes the GET route that checks one email address, given in the path.
 */
import { defineRoute } from '../defineRoute';

export const subscribedEmails = {
  CHECK_SUBSCRIBED_EMAIL: defineRoute('GET', 'subscribed-emails/:email'),
};
