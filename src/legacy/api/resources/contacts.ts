/*
 * Declares the route that requests a personal advisor for a merchant.
 */
import { defineRoute } from '../defineRoute';

export const contacts = {
  REQUEST_ADVISOR: defineRoute('POST', 'contacts/merchant-personal-advisor-request'),
};
