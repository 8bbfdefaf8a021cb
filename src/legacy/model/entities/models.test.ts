/*
 * Checks the functions that turn raw server values into records. A table runs one raw value
 * through each maker and compares the plain form of the result; the cases after it look at what a
 * table can't state, such as generated ids and nested upload records. Together they pin down the
 * shared habits: ids become text, texts are trimmed and defaults fill what is missing.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { BaseModel, getInstance } from './getInstance';
import { toMerchant } from './merchants/MerchantModel';
import { toMerchantQuoteMessage } from './messages/MerchantQuoteMessageModel';
import { toMessage } from './messages/MessageModel';
import { toCustomerQuote } from './quotes/CustomerQuoteModel';
import { toCustomerRequest } from './requests/CustomerRequestModel';
import { toReview } from './reviews/ReviewModel';
import { toService } from './services/ServiceModel';
import { toTransaction } from './transactions/TransactionModel';

// Makers that need defaults for a missing part must therefore pass an empty object, as toMerchant
// does for the interview.
it.each([undefined, null, false, 0, ''])('makes an empty record of %p, not one full of defaults', (raw) => {
  expect(getInstance(raw, BaseModel.merge({ verified: false }))).toEqual(ImmutableMap());
});

/**
 * The empty lists that a service has by default; the service case overrides one of them.
 */
const relations = { category: [], group: [], merchant: [], partnerLandingPage: [] };

// Each row has a name, a maker, the raw value and the plain record expected. In the merchant, four
// line breaks in a row shrink to two and the address goes on one line. In the request, the
// questions win over the plain fields, and a schedule with nothing but empty texts becomes null.
// Two rows pass immutable input, which must work like plain objects.
it.each([
  [
    'a merchant',
    toMerchant,
    {
      activityYears: 0,
      certifiedTags: ['a'],
      description: '  Uno\n\n\n\nDue ',
      id: 7,
      locality: { address: 'Via  Roma\n1', city: 'Roma' },
      services: [{ id: 3, name: 'Idraulico' }],
      user: 12,
    },
    {
      certifiedTags: ['a'],
      description: 'Uno\n\nDue',
      firstQuote: false,
      id: '7',
      interview: { fifth: '', first: '', fourth: '', second: '', third: '' },
      locality: { address: 'Via Roma 1', city: 'Roma' },
      services: [{ id: '3', name: 'Idraulico' }],
      tags: [],
      user: '12',
    },
  ],
  [
    'a message without text and recipient',
    toMessage,
    { context: { objectId: 5, objectType: 'QUOTE' }, id: 'a', recipient: null, sender: 9 },
    {
      attachments: [],
      body: '',
      context: { objectId: '5', objectType: 'QUOTE' },
      id: 'a',
      pending: false,
      recipient: '',
      sender: '9',
    },
  ],
  [
    "a quote, with the server's _status alone",
    toCustomerQuote,
    { _status: 'NEW', id: 1, merchant: 2, messages: ['a'], request: 3, status: 'OLD' },
    { _status: 'NEW', id: '1', merchant: '2', messages: ['a'], request: '3', reviewed: false, seenAt: '' },
  ],
  [
    'a request with questions',
    toCustomerRequest,
    {
      customer: 4,
      fields: [{ question: 'Quando?' }],
      id: 1,
      questions: [{ label: 'Dove?' }],
      quotes: [8, 9],
      schedule: { date: '', description: '' },
      status: 'NEW',
      taxonomy: { tag: { id: 6, name: 'Idraulico' } },
    },
    {
      customer: '4',
      id: '1',
      phoneNumberShared: false,
      questions: [{ label: 'Dove?' }],
      quotes: ['8', '9'],
      schedule: null,
      taxonomy: { tag: { id: '6', name: 'Idraulico' } },
    },
  ],
  [
    'a review whose parts are immutable',
    toReview,
    { author: ImmutableMap({ id: 1, name: 'Anna' }), comment: '\n\nBene\n\n', id: 2, merchantId: 3 },
    { author: { id: '1', name: 'Anna' }, comment: 'Bene', id: '2', merchantId: '3', verified: false },
  ],
  [
    'an immutable review',
    toReview,
    ImmutableMap({ id: 2, merchantId: 3 }),
    { id: '2', merchantId: '3', verified: false },
  ],
  [
    'a service',
    toService,
    { id: 4, name: 'Idraulico', relations: { group: [1] } },
    { id: '4', name: 'Idraulico', relations: { ...relations, group: [1] } },
  ],
  [
    'a transaction',
    toTransaction,
    { description: ' Uno\n\n\n\nDue\n', id: 4 },
    { description: 'Uno<br><br>Due', id: '4' },
  ],
])('makes a record of %s', (_, toRecord, raw, expected) => {
  // toEqual ignores keys that are undefined, so a row can leave out a value such as the merchant's
  // zero years of activity.
  expect((toRecord(raw) as ImmutableMap<string, unknown>).toJS()).toEqual(expected);
});

it('makes questions of the plain fields of a request, each with an id of its own', () => {
  const request = toCustomerRequest({ customer: 1, fields: [{ answers: ['Sì', 'No'], question: 'Dove?' }], id: 1 });
  const question = request.get('questions').first();
  // One id of the question and two of its answers: the set below has 3 members only if no two are
  // the same.
  const ids = [question?.get('uuid'), ...(question?.get('answers').map((answer) => answer.get('uuid')) ?? [])];
  expect(question?.get('label')).toBe('Dove?');
  expect(question?.get('answers').map((answer) => answer.get('value'))).toEqual(List(['Sì', 'No']));
  expect(new Set(ids).size).toBe(3);
  // The type has no such key, hence the cast; the raw fields must be gone once they are questions.
  expect(request.has('fields' as never)).toBe(false);
});

// A bare path is enough input: the other three values are defaults of an upload that the server
// already has.
it("holds the attachments themselves in a merchant's quote", () => {
  const message = toMerchantQuoteMessage({ attachments: [{ path: 'a.png' }], id: 'a', sender: 1 });
  expect(message.get('attachments').first()?.toJS()).toEqual({
    morphs: [],
    path: 'a.png',
    pending: false,
    persisted: true,
  });
});
