/*
 * Runs lists of actions through entitiesAfter and checks what they do to messages and quotes
 * together. The cases follow a message from its optimistic copy to its server id, then reading,
 * fetching and archiving. The same conversation is fetched once as the customer and once as the
 * merchant, because the two sides derive different things from it.
 */
import { Map as ImmutableMap } from 'immutable';
import { ENTITIES_NORMALIZED } from '../../entitiesNormalized';
import { entitiesAfter } from '../entitiesAfter';

/**
 * The hour must have two digits to give a valid time.
 */
const at = (hour: number) => `2026-03-14T${hour}:00:00+01:00`;
const merchant = 5;
const customer = 9;

const entry = (id: string, sender: number, hour: number, type = 'message') => ({
  context: { objectId: '1', objectType: 'QUOTE' },
  createdAt: at(hour),
  id,
  sender,
  type,
});
const merchantQuote = (id: string, fields = {}) => ImmutableMap({ archived: true, id, uuid: `uuid-${id}`, ...fields });

it('show a message before the server has it, then under its id at the end', () => {
  const messages = entitiesAfter([
    ['MESSAGE_CREATED_OPTIMISTIC', { ...entry('local', customer, 10), body: 'Ciao', pending: true }],
    ['MESSAGE_ATTACHMENTS_CREATED', entry('files', customer, 11)],
    ['MESSAGE_CREATED', { body: 'ignored', id: 'a', optimisticId: 'local' }],
  ]).get('messages');
  // The message was first, as 'local', and is now behind 'files', since taking the server's id
  // moves it to the end. Its text stays the one written here.
  expect([...messages.keys()]).toEqual(['files', 'a']);
  expect(messages.get('a')?.toJS()).toMatchObject({ body: 'Ciao', id: 'a', pending: false });
});

// Message b belongs to quote 2, so reading quote 1 must leave it and that quote's 4 unread
// messages alone.
it('are read one by one, on both sides', () => {
  const { messages, quotes } = entitiesAfter([
    [
      ENTITIES_NORMALIZED,
      {
        customerQuotes: { 1: { id: 1, unreadMessages: 3 }, 2: { id: 2, unreadMessages: 4 } },
        messages: {
          a: entry('a', customer, 10),
          b: { ...entry('b', customer, 10), context: { objectId: '2', objectType: 'QUOTE' } },
        },
      },
    ],
    ['MERCHANT_QUOTE_GOT', merchantQuote('1', { unreadMessages: 3 })],
    ['MESSAGE_READ_OPTIMISTIC', { quoteId: '1', seenAt: at(12) }],
  ]).toJS();
  expect(messages).toMatchObject({ a: { seenAt: at(12) } });
  expect(messages).not.toHaveProperty('b.seenAt');
  expect(quotes).toMatchObject({
    customer: { 1: { unreadMessages: 0 }, 2: { unreadMessages: 4 } },
    merchant: [{ unreadMessages: 0 }],
  });
});

/**
 * The merchant writes at 10 and 12 and the customer at 11; the entry at 10 is the quote itself.
 */
const messages = [entry('a', merchant, 10, 'quote'), entry('b', customer, 11), entry('c', merchant, 12)];
const fetchedBy = (user: number, updates = { messages }) =>
  ['MESSAGES_GOT', { quoteId: '1', updates, userId: String(user) }] as const;

// The quote doesn't count as an answer here, so the time is 12, and it replaces the 10 that was
// held.
it('tell the customer when the merchant first wrote, by each fetch anew', () => {
  const quotes = entitiesAfter([
    [ENTITIES_NORMALIZED, { customerQuotes: { 1: { id: 1, merchantFirstAnswerAt: at(10) } } }],
    fetchedBy(customer),
  ]).get('quotes');
  expect(quotes.get('customer').get('1')?.get('merchantFirstAnswerAt')).toBe(at(12));
});

// For the merchant the quote does count, so the time is 10. The last message, at 12, puts quote 1
// before quote 2, whose last was at 11.
it('tell the merchant when they first wrote, once, and bring the quote to the top', () => {
  const state = entitiesAfter([
    ['MERCHANT_QUOTE_GOT', merchantQuote('2', { lastMessageAt: at(11) })],
    ['MERCHANT_QUOTE_GOT', merchantQuote('1', { lastMessageAt: at(10) })],
    fetchedBy(merchant),
  ]);
  expect(state.get('quotes').get('merchant').toJS()).toMatchObject([
    {
      id: '1',
      lastMessageAt: at(12),
      merchantFirstAnswerAt: at(10),
      messages: [{ id: 'a' }, { id: 'b' }, { id: 'c' }],
    },
    { id: '2' },
  ]);
  // The state must be the very same object after a repeated fetch and an empty one, so toBe and
  // not toEqual.
  expect(entitiesAfter([fetchedBy(merchant), fetchedBy(merchant, { messages: [] })], state)).toBe(state);
});

it('leave the archive when the merchant writes', () => {
  const quotes = entitiesAfter([
    ['MERCHANT_QUOTE_GOT', merchantQuote('1')],
    ['MESSAGE_CREATED_OPTIMISTIC', entry('a', merchant, 10)],
  ]).get('quotes');
  expect(quotes.get('merchant').first()?.get('archived')).toBe(false);
});
