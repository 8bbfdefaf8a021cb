import type { User } from '../../data/types/accounts.ts';
import type { JobRequest, Quote } from '../../data/types/requests.ts';
import type { Call } from '../../http/Area.ts';
import { requireCaller, requireMerchant } from '../../http/callers.ts';
import { Refusal } from '../../http/Refusal.ts';
import { partiesOf } from '../../state/addMessage.ts';
import { findByIdentifier, related } from '../../state/find.ts';
import { findRequestOfMerchant, type RequestOfMerchant } from '../../state/requestOfMerchant.ts';

const notFound = () => new Refusal(404, 'The caller has no such quote');

const findQuote = (call: Call) => findByIdentifier(call.var.state.quotes, call.req.param('quote') ?? '');

/** The quote that the path names, for either of the two who talk about it. */
export function requireQuote(call: Call): { quote: Quote; user: User; request: JobRequest; isCustomer: boolean } {
  const { user } = requireCaller(call);
  const { state } = call.var;
  const quote = findQuote(call);
  if (quote === undefined) throw notFound();
  const { customerId, merchantUserId } = partiesOf(state, quote.id);
  if (user.id !== customerId && user.id !== merchantUserId) throw notFound();
  return { quote, user, request: related(state.requests, quote.requestId), isCustomer: user.id === customerId };
}

/** The quote that the path names, for the customer who received it. */
export function requireReceivedQuote(call: Call) {
  const found = requireQuote(call);
  if (!found.isCustomer) throw new Refusal(403, 'This is for the customer');
  return found;
}

/** The quote that the path names, for the merchant who wrote it. */
export function requireWrittenQuote(call: Call): { quote: Quote; shown: RequestOfMerchant } {
  const { merchant } = requireMerchant(call);
  const quote = findQuote(call);
  const shown = quote && findRequestOfMerchant(call.var.state, merchant, String(quote.requestId));
  if (quote === undefined || shown?.quote !== quote) throw notFound();
  return { quote, shown };
}
