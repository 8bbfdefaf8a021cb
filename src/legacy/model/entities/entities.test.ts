/*
 * Replays actions through the entities reducer and compares the tables that result. Two rules
 * recur: an answer that brings nothing new gives back the very same state object, and an action
 * about a record that isn't held changes nothing. The remaining cases follow a few actions in
 * order to a merged or replaced record.
 */
import { fromJS, Map as ImmutableMap, List } from 'immutable';
import { ENTITIES_NORMALIZED } from '../entitiesNormalized';
import { entitiesAfter } from './entitiesAfter';

it('merges what the server sends again into what is held', () => {
  const { merchants } = entitiesAfter([
    [
      ENTITIES_NORMALIZED,
      { merchants: { 1: { id: 1, name: 'Rossi', services: [{ id: 1 }, { id: 2 }], slug: 'rossi' } } },
    ],
    [ENTITIES_NORMALIZED, { merchants: { 1: { id: 1, name: 'Rossi & C.', services: [{ id: 3 }] } } }],
  ]).toJS();
  // The second answer has one service, which takes the first position, so id 3 replaces id 1 and
  // id 2 stays as the old tail. `slug` is kept because the answer leaves it out, and the numeric
  // ids have become strings.
  expect(merchants).toMatchObject({
    1: { name: 'Rossi & C.', services: [{ id: '3' }, { id: '2' }], slug: 'rossi' },
  });
});

it('stay the same objects when the server sends nothing new', () => {
  const again = [
    ENTITIES_NORMALIZED,
    {
      customerQuotes: { 1: { id: 1, merchant: 2, messages: ['a'], request: 3 } },
      customerRequests: { 3: { customer: 4, id: 3, questions: [{ label: 'Dove?' }], quotes: [1] } },
      messages: { a: { attachments: ['a.png'], id: 'a', sender: 4 } },
      uploads: { 'a.png': { morphs: ['MESSAGE/a'], path: 'a.png' } },
    },
  ] as const;
  const state = entitiesAfter([again]);
  // Identity of the whole state is the strictest check: one table rebuilt with equal content would
  // already make a new root.
  expect(entitiesAfter([again], state)).toBe(state);
});

const tag = (tagUuid: string, tagName: string) => ({
  merchantTag: ImmutableMap({ tagName, tagUuid }),
  merchantUuid: 'm',
});

/**
 * Each payload comes from a function, so that the second action brings fresh objects. With a
 * shared payload, a reducer that compares only references would pass as well.
 */
const again: Array<[type: string, getPayload: () => unknown]> = [
  ['CUSTOMER_PHONES_GOT', () => ({ phones: [{ number: '333', verified: true }] })],
  ['FORM_GOT', () => ({ form: fromJS({ questions: [{ id: '1' }] }), tagUuid: 'a' })],
  ['MERCHANT_GOT', () => fromJS({ id: '1', uuid: 'm' })],
  ['MERCHANT_POTENTIAL_GOT', () => fromJS({ value: 5 })],
  ['MERCHANT_TAG_GOT', () => tag('a', 'Traslochi')],
  ['MERCHANT_TAGS_GOT', () => ({ merchantTags: List([tag('a', 'Traslochi').merchantTag]), merchantUuid: 'm' })],
  // What a codec doesn't declare it leaves as plain data.
  ['MERCHANT_QUOTE_GOT', () => ImmutableMap({ quotes: [{ merchant: { id: 1 } }], uuid: 'q' })],
  ['PAYPAL_GOT', () => ({ email: 'anna@example.org' })],
  ['RECOMMENDED_SERVICES_GOT', () => ({ services: [{ id: 1 }] })],
  ['SETTINGS_NOTIFICATIONS_GOT', () => fromJS({ global: { marketing: true } })],
  ['SUGGESTIONS_GOT', () => ({ data: [{ id: 1 }], domain: 'TAGS' })],
  ['TAGS_GOT', () => List([ImmutableMap({ budget: { left: 12 }, id: '1' })])],
];

it.each(again)('stay the same objects on a second %s with the same answer', (type, getPayload) => {
  const state = entitiesAfter([[type, getPayload()]]);
  expect(entitiesAfter([[type, getPayload()]], state)).toBe(state);
});

it.each(['MOST_QUOTED_MERCHANT_TAGS_GOT', 'PUBLIC_REVIEWS_GOT'])(
  "%s changes a merchant's profile only once",
  (type) => {
    const getStep = () =>
      [type, { merchantUuid: 'm', reviews: fromJS([{ uuid: 'r' }]), tags: fromJS([{ id: 1 }]) }] as const;
    // The profile is loaded first so that the action has something to change. This state already
    // holds the reviews or tags, and the same step on top of it must leave it alone.
    const state = entitiesAfter([['MERCHANT_GOT', fromJS({ id: '1', uuid: 'm' })], getStep()]);
    expect(entitiesAfter([getStep()], state)).toBe(state);
  },
);

// The order of the steps matters. `vatCode` disappears because the public profile replaces the
// record rather than merging into it. Tag a, renamed from Traslochi to Giardini, moves ahead of
// Pulizie. Suggestions without `data` empty their own domain only. The second review answer raises
// the rating from 4 to 5 and keeps the comment that it doesn't mention.
it.each<[string, Parameters<typeof entitiesAfter>[0], object]>([
  [
    "a merchant's public profile replaces what came with a quote",
    [
      [ENTITIES_NORMALIZED, { merchants: { 1: { id: 1, vatCode: '123' } } }],
      ['MERCHANT_GOT', ImmutableMap({ id: '1', uuid: 'm' })],
      ['PUBLIC_REVIEWS_GOT', { merchantUuid: 'm', reviews: [ImmutableMap({ rating: 5, uuid: 'r' })] }],
    ],
    { merchants: { 1: { id: '1', reviews: { r: { rating: 5, uuid: 'r' } }, uuid: 'm' } } },
  ],
  [
    "a merchant's services stand by name, each once",
    [
      ['MERCHANT_TAG_GOT', tag('a', 'Traslochi')],
      ['MERCHANT_TAG_GOT', tag('b', 'Pulizie')],
      ['MERCHANT_TAG_GOT', tag('a', 'Giardini')],
    ],
    {
      merchantTags: {
        m: [
          { tagName: 'Giardini', tagUuid: 'a' },
          { tagName: 'Pulizie', tagUuid: 'b' },
        ],
      },
    },
  ],
  [
    'a search replaces its own suggestions, with none when it fails',
    [
      ['SUGGESTIONS_GOT', { data: [{ id: 1 }], domain: 'TAGS' }],
      ['SUGGESTIONS_GOT', { data: [{ id: 2 }], domain: 'SERVICES' }],
      ['SUGGESTIONS_GOT', { domain: 'TAGS' }],
    ],
    { suggestions: { SERVICES: [{ id: '2' }], TAGS: [] } },
  ],
  [
    'a reply is approved until somebody says otherwise',
    [
      ['REVIEWS_GOT', [ImmutableMap({ comment: 'Bravi', id: '1', rating: 4 })]],
      ['REVIEWS_GOT', [ImmutableMap({ id: '1', rating: 5 })]],
      ['REVIEW_REPLY_ADDED', { id: '1', reply: 'Grazie' }],
    ],
    { reviews: { 1: { comment: 'Bravi', id: '1', rating: 5, reply: { body: 'Grazie', status: 'APPROVED' } } } },
  ],
])('%s', (_, steps, expected) => {
  // Tables that a case doesn't name are ignored, but a named one is compared in full, so a
  // leftover `vatCode` would fail.
  expect(entitiesAfter(steps).toJS()).toEqual(expect.objectContaining(expected));
});

const quote = ImmutableMap({ id: '1', uuid: 'a' });
/**
 * One payload serves all the types below, each reducer picking the fields that it reads. It has to
 * hold them all, or a case could fail for a missing field instead of a missing record.
 */
const payload = {
  cardId: '1',
  context: { objectId: '1' },
  id: '1',
  merchantUuid: 'a',
  newPath: 'b.png',
  oldPath: 'a.png',
  optimisticId: 'a',
  otherQuotes: ['2'],
  path: 'a.png',
  paths: ['a.png'],
  quote,
  quoteId: '1',
  quoteUuid: 'a',
  request: quote,
  requestId: '1',
  reviews: [],
  transactionId: '1',
  updates: { messages: [{ id: 'a', sender: 1 }] },
};

// A session may end, or a record be removed, while a call about it runs.
it.each([
  'BANK_RECEIPT_ADDED_OPTIMISTIC',
  'CARD_REMOVED',
  'CUSTOMER_PHONE_VERIFIED',
  'CUSTOMER_QUOTE_HIRED_OPTIMISTIC',
  'CUSTOMER_QUOTE_READ',
  'CUSTOMER_QUOTE_UPDATED',
  'CUSTOMER_REQUEST_DELETED_OPTIMISTIC',
  'CUSTOMER_REQUEST_PHONE_UPDATED',
  'CUSTOMER_REQUEST_UPDATED',
  'ENGAGED_BY_CALL_ME',
  'MERCHANT_QUOTE_VIEWED',
  'MERCHANT_REQUEST_MAKE_A_QUOTE_INFO_GOT',
  'MERCHANT_REQUEST_READ',
  'MESSAGE_CREATED',
  'MESSAGE_READ_OPTIMISTIC',
  'MESSAGES_GOT',
  'PUBLIC_REVIEWS_GOT',
  'REVIEW_REPLY_ADDED',
  'UPLOAD_PERSISTED_LEGACY',
  'UPLOAD_UPLOADED',
  'UPLOAD_UPLOADED_LEGACY',
  'UPLOADS_MORPH_SET',
])('stay as they are on %s about a record that is gone', (type) => {
  // No steps give the initial state, so none of the ids in the payload can be found.
  const state = entitiesAfter([]);
  expect(entitiesAfter([[type, payload]], state)).toBe(state);
});
