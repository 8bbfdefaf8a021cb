import { List, type MapOf } from 'immutable';
import { trim } from '../../../utils/text';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';

/** What a message belongs to: a quote, in the conversations. */
export type MessageContextModel = MapOf<{ objectId: string; objectType: string }>;

export type MessageFields<Attachment> = {
  attachments: List<Attachment>;
  body: string;
  context: MessageContextModel;
  createdAt: string;
  id: string;
  /** Not on the server yet. */
  pending: boolean;
  /** A user's id, like the sender; empty for a message that this device made. */
  recipient: string;
  seenAt?: string;
  sender: string;
  type: string;
};

/** A message whose attachments are the paths of uploads. */
export type MessageModel = MapOf<MessageFields<string>>;

export const mapContext = (context: { objectId?: unknown }) => ({ ...context, objectId: toText(context.objectId) });

export const MessageModel = BaseModel.merge({ attachments: List(), pending: false, recipient: '' });

export type ServerMessage = {
  body?: string | null;
  context?: object;
  id: unknown;
  recipient?: unknown;
  sender: unknown;
};

export const map = (message: ServerMessage) => ({
  ...message,
  body: trim(message.body),
  context: message.context && getInstance<MessageContextModel>(message.context, BaseModel, mapContext),
  id: toText(message.id),
  recipient: toText(message.recipient),
  sender: toText(message.sender),
});

export const toMessage = (raw: unknown): MessageModel => getInstance(raw, MessageModel, map);
