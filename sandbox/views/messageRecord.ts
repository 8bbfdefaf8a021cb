/*
 * Turns a stored message into the record that quotes carry, with attachment keys resolved to
 * uploads. The quote's id moves into context, while sender and recipient remain bare user ids.
 */
import type { Message } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { uploadRecord } from './uploadRecord.ts';

export const messageRecord = (state: State, message: Message) => ({
  id: message.id,
  type: message.type,
  body: message.body,
  attachments: message.attachments.map((key) => uploadRecord(state, key)),
  context: { objectId: message.quoteId, objectType: 'QUOTE' },
  sender: message.senderId,
  recipient: message.recipientId,
  createdAt: message.createdAt,
  seenAt: message.seenAt,
});
