/*
 * Names endpoints that read, change and add to a quote, with neither decoders nor mappers.
 */
import { defineRoute } from '../defineRoute';

export const quotes = {
  ACTIVITIES: defineRoute('POST', 'quotes/:quoteId/activities'),
  ADD_CLAIM_DETAILS: defineRoute('POST', 'quotes/:quoteId/claim-details'),
  GET: defineRoute('GET', 'aggregate/merchant/quotes/:quoteId'),
  UPDATE: defineRoute('PATCH', 'quotes/:quoteId'),
};
