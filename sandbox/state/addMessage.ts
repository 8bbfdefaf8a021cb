import type { FileKey } from '../data/types/primitives.ts';
import type { Message, MessageType } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { currentInstant } from './currentTime.ts';
import { related } from './find.ts';

/** The two people who talk about a quote. */
export function partiesOf(state: State, quoteId: number): { customerId: number; merchantUserId: number } {
  const { requestId, merchantId } = related(state.quotes, quoteId);
  return {
    customerId: related(state.requests, requestId).customerId,
    merchantUserId: related(state.merchants, merchantId).userId,
  };
}

type NewMessage = { senderId: number; type?: MessageType; body?: string | null; attachments?: FileKey[] };

/** Says something in a quote's conversation; the other one of the two receives it. */
export function addMessage(
  state: State,
  quoteId: number,
  { senderId, type = 'message', body = null, attachments = [] }: NewMessage,
): Message {
  const { customerId, merchantUserId } = partiesOf(state, quoteId);
  const isFromMerchant = senderId === merchantUserId;
  const message: Message = {
    id: crypto.randomUUID(),
    quoteId,
    senderId,
    recipientId: isFromMerchant ? customerId : merchantUserId,
    type,
    body,
    attachments,
    createdAt: currentInstant(state),
    seenAt: null,
  };
  state.messages.push(message);
  // A merchant who writes again has taken the conversation out of the archive.
  if (isFromMerchant) related(state.quotes, quoteId).archivedAt = null;
  return message;
}
