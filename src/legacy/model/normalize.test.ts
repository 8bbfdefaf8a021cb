/*
 * Checks `normalize` on two quotes that share a merchant, with a nested list and a null in place
 * of one.
 */
import { entity, normalize } from './normalize';

const uploads = entity('uploads', { idAttribute: 'path' });
const messages = entity('messages', {
  nested: { attachments: [uploads] },
  // Gives a copy with one more field, as `process` must.
  process: (message) => ({ ...message, processed: true }),
});
const quotes = entity('quotes', { nested: { merchant: entity('merchants'), messages: [messages] } });

it('splits nested records into one table per kind and leaves their ids in place', () => {
  const payload = [
    { id: 1, merchant: { id: 7, name: 'Rossi' }, messages: [{ id: 3, attachments: [{ path: 'a.png' }] }] },
    { id: 2, merchant: { id: 7, phone: '06' }, messages: null },
  ];
  // Taken before the call, to show at the end that the nested records were replaced by ids in
  // copies and not in the payload itself.
  const before = JSON.stringify(payload);

  expect(normalize(payload, [quotes])).toEqual({
    result: [1, 2],
    entities: {
      quotes: { 1: { id: 1, merchant: 7, messages: [3] }, 2: { id: 2, merchant: 7, messages: null } },
      merchants: { 7: { id: 7, name: 'Rossi', phone: '06' } },
      messages: { 3: { id: 3, attachments: ['a.png'], processed: true } },
      uploads: { 'a.png': { path: 'a.png' } },
    },
  });
  expect(JSON.stringify(payload)).toBe(before);
});
