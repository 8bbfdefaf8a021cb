/*
 * Tells whether a request is open to new quotes, counting the stored quotes afresh on each call.
 */
import type { JobRequest } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { isPast } from './currentTime.ts';

/**
 * With four quotes a request still takes one more; the fifth closes it.
 */
const completeQuoteCount = 5;

export const countQuotes = (state: State, requestId: number): number =>
  state.quotes.filter((quote) => quote.requestId === requestId).length;

/** Whether merchants can still answer the request. */
export const takesQuotes = (state: State, { id, status, hired, expiresAt }: JobRequest): boolean =>
  status === 'APPROVED' && !hired && !isPast(state, expiresAt) && countQuotes(state, id) < completeQuoteCount;
