export const MESSAGE_ATTACHMENTS_CREATED = 'MESSAGE_ATTACHMENTS_CREATED';
export const MESSAGE_CREATED = 'MESSAGE_CREATED';
export const MESSAGE_CREATED_OPTIMISTIC = 'MESSAGE_CREATED_OPTIMISTIC';
export const MESSAGE_READ = 'MESSAGE_READ';
export const MESSAGE_READ_OPTIMISTIC = 'MESSAGE_READ_OPTIMISTIC';
export const MESSAGE_REMOVED = 'MESSAGE_REMOVED';
export const MESSAGES_GOT = 'MESSAGES_GOT';

/** A conversation as the server lists it; `userId` is who reads it. */
export type ReceivedMessages = { quoteId: string; updates: { messages?: Iterable<unknown> }; userId: string };

export type MessageRead = { quoteId: string; seenAt: string };
