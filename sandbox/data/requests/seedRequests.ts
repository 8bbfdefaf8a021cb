/*
 * Joins the requests, views and conversations of Carla, Marco and the others into the four lists
 * that the state needs. Quotes, messages and part of the views are all drawn from the same
 * conversations, so they agree with each other.
 */
import type { Timeline } from '../timeline.ts';
import type { State } from '../types/state.ts';
import { conversationsOfCarla, requestsOfCarla, viewsOfCarlasRequests } from './carla.ts';
import type { Conversation } from './createConversation.ts';
import { conversationsOfMarco, requestsForMarco, viewsOfMarco } from './marco.ts';
import { otherRequests, otherViews } from './others.ts';

/** Whoever wrote a quote has seen the request. */
const viewOfQuote = ({ quote }: Conversation) => ({
  requestId: quote.requestId,
  merchantId: quote.merchantId,
  contactType: quote.type === 'AUTOMATIC_DIRECT' ? ('DIRECT' as const) : ('GENERIC' as const),
  seenAt: quote.createdAt,
  declinedAt: null,
});

/** All jobs, and what customers and merchants have said about them. */
export function seedRequests(timeline: Timeline): Pick<State, 'messages' | 'quotes' | 'requests' | 'requestViews'> {
  // Built once and read three times below, so a view's `seenAt` is exactly its quote's
  // `createdAt`.
  const conversations = [...conversationsOfCarla(timeline), ...conversationsOfMarco(timeline)];
  // Views are joined without a check for duplicates: a pair of request and merchant that is listed
  // and also has a quote would appear twice.
  return {
    requests: [...requestsOfCarla(timeline), ...requestsForMarco(timeline), ...otherRequests(timeline)],
    requestViews: [
      ...viewsOfCarlasRequests(timeline),
      ...viewsOfMarco(timeline),
      ...otherViews(),
      ...conversations.map(viewOfQuote),
    ],
    quotes: conversations.map(({ quote }) => quote),
    messages: conversations.flatMap(({ messages }) => messages),
  };
}
