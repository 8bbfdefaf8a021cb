import type { Instant } from '../data/types/primitives.ts';
import type { Message } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { partiesOf } from './addMessage.ts';

/** All that was said about a quote, the oldest first. */
export const messagesOf = (state: State, quoteId: number): Message[] =>
  state.messages
    .filter((message) => message.quoteId === quoteId)
    .sort((one, other) => Date.parse(one.createdAt) - Date.parse(other.createdAt));

export const countUnread = (state: State, quoteId: number, readerId: number): number =>
  state.messages.filter(
    (message) => message.quoteId === quoteId && message.recipientId === readerId && message.seenAt === null,
  ).length;

/** When each side first wrote to the other one. The quote itself doesn't count. */
export function firstAnswers(state: State, quoteId: number): { merchant: Instant | null; customer: Instant | null } {
  const { customerId, merchantUserId } = partiesOf(state, quoteId);
  const written = messagesOf(state, quoteId).filter(({ type }) => type === 'message');
  const firstBy = (userId: number) => written.find(({ senderId }) => senderId === userId)?.createdAt ?? null;
  return { merchant: firstBy(merchantUserId), customer: firstBy(customerId) };
}
