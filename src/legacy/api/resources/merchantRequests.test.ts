/*
 * Checks the decoding and mapping of a request that a merchant may quote, of the costs of quoting,
 * and the rounding of distances. The shared request leaves out many optional fields, so reading it
 * unchanged shows the defaults, and each change shows one rule. `readAnswer` runs decoder and
 * mapper in turn and gives undefined when the answer is refused.
 */
import {
  makeGetMakeAQuoteInfoDecoder,
  makeGetMakeAQuoteInfoMapper,
  makeGetRequestDecoder,
  makeGetRequestMapper,
} from './merchantRequests';
import { getLinearDistance } from './shared/getLinearDistance';
import { readAnswer } from './shared/readAnswer';

const request = {
  _status: 'APPROVED',
  createdAt: '2027-01-01T09:00:00+01:00',
  customer: { name: 'Carla', surname: 'Bianchi' },
  expiresAt: '2027-01-09T09:00:00+01:00',
  hired: false,
  id: 6,
  location: { city: 'Milano', latitude: 45, longitude: 9, province: { shortName: 'MI' } },
  phoneNumberShared: true,
  quoteCount: 1,
  quotes: [{ createdAt: '2027-01-02T09:00:00+01:00', id: 11, merchant: { name: 'Idraulica Rossi' } }],
  selectedMerchants: [],
  statusChangedAt: '2027-01-01T10:00:00+01:00',
  taxonomy: { tag: { name: 'Idraulico', uuid: 'tag-1' } },
  uuid: 'request-6',
};

const read = (change: object) => readAnswer(makeGetRequestDecoder(), makeGetRequestMapper(), { ...request, ...change });

it('fills in what an old or anonymous request lacks', () => {
  // The merchant of the quote has no id, which becomes an empty string and not the text
  // 'undefined'.
  expect(read({})).toEqual({
    ...request,
    attachments: { files: [] },
    id: '6',
    merchantDistance: { linear: 0 },
    questions: [],
    quotes: [{ ...request.quotes[0], id: '11', merchant: { id: '', name: 'Idraulica Rossi' } }],
    taxonomy: { tag: { ...request.taxonomy.tag, features: [] } },
  });
});

it('brings a request into the shape that screens read', () => {
  const mapped = read({
    fields: [{ answers: ['Bagno'], question: 'Dove?' }],
    merchantDistance: { linear: 12.3 },
    taxonomy: { tag: { ...request.taxonomy.tag, features: ['OTHER', 'SERP_PAGE'] } },
  });
  // 12.3 km is shown as 15, and the flag OTHER is dropped because it isn't among the known ones. A
  // partial match leaves out the uuids of the questions made from `fields`.
  expect(mapped).toMatchObject({
    merchantDistance: { linear: 15 },
    questions: [{ answers: [{ value: 'Bagno' }], label: 'Dove?' }],
    taxonomy: { tag: { features: ['SERP_PAGE'] } },
  });
  expect(mapped).not.toHaveProperty('fields');
});

it('refuses a timing without words', () => {
  // A schedule may be missing, but one that is there must have a description.
  expect(read({ schedule: { timingLabel: 'Urgente', timingValue: 'urgent' } })).toBeUndefined();
});

it('does without the costs of a quote', () => {
  const info = readAnswer(makeGetMakeAQuoteInfoDecoder(), makeGetMakeAQuoteInfoMapper(), {});
  expect(info).toEqual({ creditCost: {}, creditCostInCents: {}, priceSuggestion: [] });
});

// The rows fit rounding up in steps that grow: 1 km up to 10, 5 km up to 50, then 10 km. The
// limits 10 and 50 stay as they are.
it.each([
  [0, 0],
  [0.2, 1],
  [9.01, 10],
  [10, 10],
  [10.1, 15],
  [49.99, 50],
  [50, 50],
  [50.5, 60],
])('%f km are about %i', (kilometres, rounded) => {
  expect(getLinearDistance(kilometres)).toBe(rounded);
});
