/*
 * Resolves the request named in the path for one of two callers: the customer who posted it or a
 * merchant who was shown it. Each lookup first establishes who is calling and then searches within
 * that caller's reach. findOwnRequest leaves a miss to its caller, while the two require functions
 * turn it into a refusal.
 */
import type { User } from '../../data/types/accounts.ts';
import type { JobRequest } from '../../data/types/requests.ts';
import type { Call } from '../../http/Area.ts';
import { requireCaller, requireMerchant } from '../../http/callers.ts';
import { Refusal } from '../../http/Refusal.ts';
import { findByIdentifier } from '../../state/find.ts';
import { findRequestOfMerchant, type RequestOfMerchant } from '../../state/requestOfMerchant.ts';

/**
 * The same answer for a request that doesn't exist and for one that the caller may not see, so a
 * 404 doesn't reveal which it was.
 */
const notFound = () => new Refusal(404, 'The caller has no such request');

/** The request that the path names, if the caller posted it. */
export function findOwnRequest(call: Call): JobRequest | undefined {
  const { user } = requireCaller(call);
  const request = findByIdentifier(call.var.state.requests, call.req.param('request') ?? '');
  // Also covers a request that wasn't found, since undefined never equals the user's id.
  return request?.customerId === user.id ? request : undefined;
}

export function requireOwnRequest(call: Call): JobRequest {
  const request = findOwnRequest(call);
  if (request === undefined) throw notFound();
  return request;
}

/** The request that the path names, if it reached the caller's inbox. */
export function requireShownRequest(call: Call): RequestOfMerchant & { user: User } {
  const { user, merchant } = requireMerchant(call);
  const shown = findRequestOfMerchant(call.var.state, merchant, call.req.param('request') ?? '');
  if (shown === undefined) throw notFound();
  return { ...shown, user };
}
