/*
 * Shows customers their own requests, as a paged list or one by one. The list is split in two by
 * isActive, and the query must say which half is wanted. Both routes build their entries with
 * customerRequestRecord.
 */
import { Hono } from 'hono';
import type { JobRequest } from '../../data/types/requests.ts';
import type { State } from '../../data/types/state.ts';
import type { Area } from '../../http/Area.ts';
import { answerWithoutNulls, pageOf } from '../../http/answers.ts';
import { requireCaller } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { isPast } from '../../state/currentTime.ts';
import { countQuotes } from '../../state/takesQuotes.ts';
import { customerRequestRecord } from '../../views/customerRequestRecord.ts';
import { requireOwnRequest } from './access.ts';

/** What a customer asked for, with everything that came of it. */
export const customerRequests: Area = new Hono();

const path = '/api/v1/aggregate/customer/requests';

/** The app sorts its two lists by the same rule. */
const isActive = (state: State, { id, status, expiresAt }: JobRequest) =>
  status !== 'REJECTED' && status !== 'DELETED' && (!isPast(state, expiresAt) || countQuotes(state, id) > 0);

customerRequests.get(path, (call) => {
  const { user } = requireCaller(call);
  const { state } = call.var;
  const filter = call.req.query('filter[active]');
  // There is no default: a missing filter is refused just like an unknown value.
  if (filter !== '0' && filter !== '1') {
    throw new Refusal(400, 'The query asks neither for active nor for lost requests', errorCodes.invalidParameter);
  }
  // Comparing the two booleans serves both lists, so each request is in exactly one of them. One
  // that expired with a single quote is still active, and one that expired without any is lost; a
  // rejected or deleted one is lost even if it has quotes. Newest come first.
  const found = state.requests
    .filter((request) => request.customerId === user.id && isActive(state, request) === (filter === '1'))
    .sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt));
  return answerWithoutNulls(
    call,
    pageOf(call, found).map((request) => customerRequestRecord(state, request)),
  );
});

customerRequests.get(`${path}/:request`, (call) =>
  answerWithoutNulls(call, customerRequestRecord(call.var.state, requireOwnRequest(call))),
);
