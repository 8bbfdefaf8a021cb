/*
 * Runs actions through the entity reducers and checks effects that cross records: hiring one
 * quote, replying to a quote, and verifying a phone number that several requests share.
 */
import { ENTITIES_NORMALIZED } from '../../entitiesNormalized';
import { entitiesAfter } from '../entitiesAfter';

/**
 * The ids are numbers while the later actions use text, so the lookups below also depend on the
 * records being keyed by text. Requests 7 and 8 share phone 333; request 9 has another.
 */
const received = [
  ENTITIES_NORMALIZED,
  {
    customerQuotes: { 1: { _status: 'NEW', id: 1 }, 2: { _status: 'VIEWED', id: 2 }, 3: { _status: 'NEW', id: 3 } },
    customerRequests: {
      7: { _status: 'NEW', customer: 1, id: 7, phone: '333' },
      8: { _status: 'NEW', customer: 1, id: 8, phone: '333' },
      9: { _status: 'NEW', customer: 1, id: 9, phone: '444' },
    },
    phones: { 333: { number: '333', verified: false } },
  },
] as const;

/**
 * 'gone' stands for a quote that is no longer held. Changing it must neither fail nor create a
 * record.
 */
const hired = [
  'CUSTOMER_QUOTE_HIRED_OPTIMISTIC',
  { otherQuotes: ['2', '3', 'gone'], quoteId: '1', requestId: '7' },
] as const;

it('closes the other quotes when one is hired', () => {
  const { quotes, requests } = entitiesAfter([received, hired]).toJS();
  expect(requests).toMatchObject({ customer: { 7: { hired: true } } });
  expect(quotes).toMatchObject({
    customer: {
      1: { _status: 'HIRED', won: 'ME' },
      2: { _status: 'VIEWED', won: 'OTHER' },
      3: { _status: 'NEW', won: 'OTHER' },
    },
  });
  expect(quotes).not.toHaveProperty('customer.gone');
});

// Covers a refusal, which changes nothing, a reply that engages a NEW quote, and one to a VIEWED
// quote, which keeps its status.
it.each([
  ['1', 'REFUSE', 'NEW'],
  ['1', 'ACCEPT', 'ENGAGED'],
  ['2', 'ACCEPT', 'VIEWED'],
])('has quote %s, after the quick reply %s, in status %s', (quoteId, reply, status) => {
  const quotes = entitiesAfter([received, ['ENGAGED_BY_QUICK_REPLY', { quoteId, reply }]]).get('quotes');
  expect(quotes.get('customer').get(quoteId)?.get('_status')).toBe(status);
});

it('is valid with its phone number, like every other with the same', () => {
  // Verifying 333 validates requests 7 and 8 at once. Request 9 then gets an unverified number, so
  // it stays NEW.
  const { phones, requests } = entitiesAfter([
    received,
    ['CUSTOMER_PHONE_VERIFIED', { number: '333' }],
    ['CUSTOMER_REQUEST_PHONE_UPDATED', { id: '9', phone: { number: '555', verified: false } }],
  ]).toJS();
  expect(phones).toMatchObject({
    customer: { 333: { verified: true }, 555: { number: '555', verified: false } },
  });
  expect(requests).toMatchObject({
    customer: { 7: { _status: 'VALIDATED' }, 8: { _status: 'VALIDATED' }, 9: { _status: 'NEW', phone: '555' } },
  });
});
