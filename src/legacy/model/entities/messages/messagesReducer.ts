/*
 * Keeps messages by id in an ordered map, whose order is the order of the conversation. A message
 * written here is added under a temporary id and later moved to the id that the server gave it;
 * reading and removing work on what is held.
 */
import { OrderedMap } from 'immutable';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { mergeFields } from '../../mergeFields';
import { mergeRecords } from '../records';
import { type MessageModel, toMessage } from './MessageModel';
import * as types from './messageActions';

type Messages = OrderedMap<string, MessageModel>;

/**
 * A known id keeps its place and gets the new record; an unknown one goes to the end.
 */
const add = (messages: Messages, raw: unknown): Messages => {
  const message = toMessage(raw);
  return messages.set(message.get('id'), message);
};

/** The conversations that were opened, in the order in which their messages came; a message of our own is the last. */
export const messagesReducer = createReducer<Messages>(OrderedMap(), {
  [ENTITIES_NORMALIZED]: (messages, tables: NormalizedEntities) => mergeRecords(messages, tables.messages, toMessage),
  [types.MESSAGE_ATTACHMENTS_CREATED]: add,
  [types.MESSAGE_CREATED_OPTIMISTIC]: add,
  [types.MESSAGE_CREATED]: (messages, { id, optimisticId }: { id: string; optimisticId: string }) => {
    const message = messages.get(optimisticId);
    // Without the optimistic copy there is nothing to rename, and the action carries no full
    // message to add.
    if (!message) return messages;
    // Deleting before setting is what moves the message to the end under its new id. The other
    // fields stay as they were written.
    return messages.delete(optimisticId).set(id, mergeFields(message, { id, pending: false }));
  },
  // Marks all messages of the quote, whoever sent them, and overwrites an earlier time.
  [types.MESSAGE_READ_OPTIMISTIC]: (messages, { quoteId, seenAt }: types.MessageRead) =>
    messages.map((message) =>
      message.getIn(['context', 'objectId']) === quoteId ? message.set('seenAt', seenAt) : message,
    ),
  [types.MESSAGE_REMOVED]: (messages, { id }: { id: string }) => messages.delete(id),
});
