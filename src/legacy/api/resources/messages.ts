/*
 * Names the endpoints for the messages of a quote, with neither decoders nor mappers.
 */
import { defineRoute } from '../defineRoute';

export const messages = {
  CREATE: defineRoute('POST', 'quotes/:quoteId/messages'),
  QUERY: defineRoute('GET', 'aggregate/global/quotes/:quoteId/messages'),
  UPDATE: defineRoute('PATCH', 'quotes/:quoteId/messages/:messageId'),
};
