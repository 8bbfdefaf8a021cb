/*
 * Counts what is waiting for one user, as customer and as merchant, by reading the state without
 * changing it. The merchant, the open requests and the merchant's quotes are looked up first, and
 * the counters then filter messages and request views against them.
 */
import type { User } from '../data/types/accounts.ts';
import type { JobRequest } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { isSamePhoneNumber } from '../state/phoneNumbers.ts';
import { takesQuotes } from '../state/takesQuotes.ts';

/**
 * A request without a number doesn't count. Otherwise the number must match a VERIFIED phone; a
 * match that is still unverified doesn't help.
 */
const hasUnverifiedPhone = ({ phones }: User, { phoneNumber }: JobRequest) =>
  phoneNumber !== null &&
  !phones.some(
    ({ number, verificationStatus }) => verificationStatus === 'VERIFIED' && isSamePhoneNumber(number, phoneNumber),
  );

/** What waits for the user, on either side of the marketplace. */
export function countersRecord(state: State, user: User) {
  // Undefined for a plain customer; no quote or view then matches, and the merchant counters are
  // 0.
  const merchant = state.merchants.find(({ userId }) => userId === user.id);
  const openRequests = new Set(state.requests.filter((request) => takesQuotes(state, request)).map(({ id }) => id));
  const quoteIds = new Set(state.quotes.filter(({ merchantId }) => merchantId === merchant?.id).map(({ id }) => id));
  const unread = state.messages.filter(
    ({ quoteId, recipientId, seenAt }) => quoteIds.has(quoteId) && recipientId === user.id && seenAt === null,
  );
  // The comparison below is strict, so a message created exactly at the last visit isn't counted.
  const lastVisit = merchant?.inboxOpenedAt ?? '';
  return {
    customerRequestsUnverifiedPhone: state.requests.filter(
      (request) => request.customerId === user.id && request.status === 'NEW' && hasUnverifiedPhone(user, request),
    ).length,
    merchantManualQuotesUnreadMessages: unread.length,
    merchantRequestsUnread: state.requestViews.filter(
      ({ merchantId, requestId, seenAt }) =>
        merchantId === merchant?.id && seenAt === null && openRequests.has(requestId),
    ).length,
    merchantUnseenMessagesFromLastVisit: unread.filter(({ createdAt }) => createdAt > lastVisit).length,
  };
}
