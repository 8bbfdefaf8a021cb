/*
 * Lets the two parties of a quote read its messages, write new ones and mark them as seen. Each
 * route starts with requireQuote, which turns others away and tells whether the caller is the
 * customer. That flag matters beyond access: a message from the customer also engages the quote,
 * and the customer's reading also marks the quote itself as seen.
 */
import { Hono } from 'hono';
import type { Area } from '../../http/Area.ts';
import { answerNothing, answerWithoutNulls } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { instant, listOf, optional, record, text } from '../../http/readers.ts';
import { requireFiles } from '../../http/requireFiles.ts';
import { addMessage } from '../../state/addMessage.ts';
import { messagesOf } from '../../state/conversation.ts';
import { engageQuote } from '../../state/engageQuote.ts';
import { messageRecord } from '../../views/messageRecord.ts';
import { requireQuote } from './access.ts';

/** What customer and merchant write to each other about a quote. */
export const conversations: Area = new Hono();

conversations.get('/api/v1/aggregate/global/quotes/:quote/messages', (call) => {
  const { state } = call.var;
  const { quote } = requireQuote(call);
  return answerWithoutNulls(
    call,
    messagesOf(state, quote.id).map((message) => messageRecord(state, message)),
  );
});

conversations.post('/api/v1/quotes/:quote/messages', async (call) => {
  const { state } = call.var;
  const { quote, request, user, isCustomer } = requireQuote(call);
  // Both clients also name a sender, whom only the token can prove.
  const { attachments = [], body = '' } = await readBody(
    call,
    record({ attachments: optional(listOf(text)), body: optional(text) }),
  );
  // Missing fields were given empty defaults above, so this one check covers both absent and empty
  // ones. A message with attachments and no text passes.
  if (body === '' && attachments.length === 0) throw new Refusal(400, 'The message is empty', errorCodes.invalidEntity);
  if (request.status === 'DELETED') throw new Refusal(422, 'The customer has deleted the request');
  // Resolved before addMessage, so that a refusal here leaves no message behind.
  const files = requireFiles(call, attachments);
  const message = addMessage(state, quote.id, { senderId: user.id, body, attachments: files });
  // A merchant's own message doesn't engage the quote.
  if (isCustomer) engageQuote(state, quote, 'PAID_BY_CONSUMER_VIEWING_REPLY');
  return answerWithoutNulls(call, messageRecord(state, message));
});

/** Whoever has read a message has read those before it. */
conversations.patch('/api/v1/quotes/:quote/messages/:message', async (call) => {
  const { quote, user, isCustomer } = requireQuote(call);
  const { seenAt } = await readBody(call, record({ seenAt: instant }));
  const messages = messagesOf(call.var.state, quote.id);
  const index = messages.findIndex(({ id }) => id === call.req.param('message'));
  if (index < 0) throw new Refusal(404, 'The conversation has no such message');
  // The end of a slice is exclusive, hence the 1: for index 2 the messages 0, 1 and 2 are gone
  // through.
  for (const message of messages.slice(0, index + 1)) {
    // Only messages sent to the caller are marked, and one seen before keeps its first time.
    if (message.recipientId === user.id) message.seenAt ??= seenAt;
  }
  if (isCustomer) {
    quote.seenAt ??= seenAt;
    // Only a NEW quote moves to VIEWED; one in another status keeps it when the customer reads on.
    if (quote.status === 'NEW') quote.status = 'VIEWED';
  }
  return answerNothing(call);
});
