/*
 * Checks how a merchant's quote is decoded and then reshaped for the screens. The tests share one
 * valid quote; each spreads its own change over it and sends the result through decoder and mapper
 * with `readAnswer`. A refused quote comes out as undefined, so one wrong field, even deep in a
 * message, is enough to lose the whole answer.
 */
import { makeGetQuoteDecoder, makeGetQuoteMapper } from './merchantQuotes';
import { readAnswer } from './shared/readAnswer';

const timing = { timingLabel: 'Entro una settimana', timingValue: 'within-7-days' };
const question = { answers: [{ uuid: 'answer-1', value: 'Bagno' }], label: 'Dove?', uuid: 'question-1' };
const attachment = {
  mimeType: 'image/tiff',
  name: 'tubo.tiff',
  path: 'message/tubo.tiff',
  size: 1200,
  urls: { source: 'https://assets.example/tubo.tiff' },
};
const message = {
  attachments: [attachment],
  context: { objectId: 11, objectType: 'QUOTE' },
  createdAt: '2027-01-01T09:00:00+01:00',
  id: 'message-1',
  recipient: 1,
  sender: 4,
  type: 'message',
};
const request = {
  contactType: 'GENERIC',
  customer: { id: 1, name: 'Carla', surname: 'Bianchi' },
  fields: [{ answers: ['Bagno', 'Cucina'], question: 'Dove?' }],
  id: 6,
  location: { city: 'Milano', latitude: 45, longitude: 9, province: { name: 'Milano', shortName: 'MI' }, zip: '20144' },
  phoneNumberShared: true,
  questions: [question],
  schedule: timing,
  selectedMerchants: [],
  taxonomy: { tag: { name: 'Idraulico', uuid: 'tag-1' } },
  uuid: 'request-6',
};
/**
 * `_status` and `status` hold different values here, so mixing up the two would show in the first
 * test.
 */
const quote = {
  _status: 'NEW',
  archived: false,
  billingMethod: 'PPQ',
  createdAt: '2027-01-01T09:00:00+01:00',
  id: 11,
  merchant: 104,
  merchantQuoteInterestStatus: 'INTERESTED',
  messages: [message],
  price: { type: 'PRICE_FIXED' },
  refundStatus: 'ELIGIBLE',
  request,
  reviewed: false,
  reviewRequestStatus: 'DISABLED',
  status: 'VIEWED',
  type: 'MANUAL',
  unreadMessages: 0,
  uuid: 'quote-11',
  won: 'NONE',
};

/**
 * The spread is shallow: a change with `request` in it replaces the request whole, which is why
 * `readRequest` merges its change into the request first.
 */
const read = (change: object) => readAnswer(makeGetQuoteDecoder(), makeGetQuoteMapper(), { ...quote, ...change });
const readRequest = (change: object) => read({ request: { ...request, ...change } })?.request;

it('gives the store a quote as screens read it', () => {
  const { status: _, ...kept } = quote;
  const { fields: _fields, ...keptRequest } = request;
  // `added` survives because `map` lets unknown keys through. The timing has neither date nor
  // description, so the schedule becomes null, and the missing message body becomes an empty
  // string.
  expect(read({ added: 1 })).toEqual({
    ...kept,
    added: 1,
    billingReason: 'UNKNOWN',
    id: '11',
    merchant: '104',
    messages: [{ ...message, body: '', context: { objectId: '11', objectType: 'QUOTE' }, recipient: '1', sender: '4' }],
    request: {
      ...keptRequest,
      attachments: { files: [] },
      customer: { ...request.customer, id: '1' },
      id: '6',
      schedule: null,
    },
  });
});

it('makes the questions of an old request from its fields', () => {
  // The old fields carry no uuids, so the test can ask for no more than some string.
  const uuid = expect.any(String);
  const questions = readRequest({ questions: [] })?.questions;
  expect(questions).toEqual([
    {
      answers: [
        { uuid, value: 'Bagno' },
        { uuid, value: 'Cucina' },
      ],
      label: 'Dove?',
      uuid,
    },
  ]);
});

it('keeps what says something', () => {
  const schedule = { ...timing, description: 'Di mattina' };
  expect(readRequest({ schedule })).toMatchObject({ schedule });
  expect(read({ billingReason: 'PAID_BY_LATE_REPLY' })).toMatchObject({ billingReason: 'PAID_BY_LATE_REPLY' });
  // The decoder takes any text as a reason; it is the mapper that turns an unknown one into
  // UNKNOWN.
  expect(read({ billingReason: 'GIVEN_AWAY' })).toMatchObject({ billingReason: 'UNKNOWN' });
});

it.each([
  [
    'a file that the app can’t show',
    { messages: [{ ...message, attachments: [{ ...attachment, mimeType: 'image/webp' }] }] },
  ],
  ['null for a missing channel', { phoneSharingChannel: null }],
  ['a request without questions', { request: { ...request, questions: undefined } }],
])('refuses a quote with %s', (_, change) => {
  // `optional` lets a key be missing but not null, and the questions of a request may be empty but
  // not left out.
  expect(read(change)).toBeUndefined();
});
