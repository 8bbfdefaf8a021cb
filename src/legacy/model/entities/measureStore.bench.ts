/*
 * Builds made-up customer requests, turns them into JSON and times how a store takes the parsed
 * result. The builders nest: a request makes its quotes, and a quote makes its merchant and its
 * message, so one list call yields the whole payload. Every timing is a median of 15 runs, and
 * both store timings are divided by a JSON timing taken in the same call. Payload and stores are
 * made before the clock starts, so their cost stays out of the figures.
 */
import { createStore } from '../createStore';
import { entitySchemas } from '../thunks/entitySchemas';

const list = <Item>(length: number, create: (index: number) => Item): Item[] =>
  Array.from({ length }, (_, index) => create(index));

const at = '2026-03-14T09:30:00+01:00';
const locality = {
  address: 'Via Roma 12',
  city: 'Torino',
  latitude: 45.07,
  longitude: 7.68,
  province: { name: 'Torino', shortName: 'TO' },
  zip: '10121',
};

const createMerchant = (id: number) => ({
  activityType: 'PERSONAL',
  activityYears: 12,
  certifiedTags: [],
  description: 'Impianti idraulici e riparazioni in tutta la provincia, anche il sabato.',
  galleryImages: [],
  id,
  interview: { fifth: '', first: 'Da mio padre.', fourth: '', second: '', third: '' },
  links: { tarvelino: `https://example.org/professionisti/${id}` },
  locality,
  name: `Idraulica ${id}`,
  phone: { number: '+390110000000', verificationStatus: 'VERIFIED' },
  rating: {
    average: 4.5,
    reviewsCount: 8,
    stats: list(5, (star) => ({ percentage: 20, rating: star + 1, reviews: 1 })),
  },
  services: [{ id: 7, name: 'Idraulico' }],
  user: id + 1,
  uuid: `merchant-${id}`,
  verificationDocuments: [],
});

/**
 * Merchants repeat across quotes: the 5,000 quotes have ids 0 to 4999, and id % 500 leaves 500
 * merchants that come 10 times each. Quotes 3 and 503, for example, both bring merchant 3.
 */
const createQuote = (id: number, request: number) => ({
  _status: 'NEW',
  createdAt: at,
  id,
  merchant: createMerchant(id % 500),
  messages: [
    {
      attachments: [],
      body: 'Buongiorno, posso passare domani mattina per un sopralluogo.',
      context: { objectId: id, objectType: 'QUOTE' },
      createdAt: at,
      id: `message-${id}`,
      recipient: 1,
      sender: 2,
      type: 'quote',
    },
  ],
  price: { maximum: 120, minimum: 80, type: 'PRICE_INTERVAL' },
  request,
  reviewed: false,
  status: 'NEW',
  unreadMessages: 1,
  won: 'NONE',
});

const createRequest = (id: number) => ({
  _status: 'APPROVED',
  createdAt: at,
  customer: 1,
  expiresAt: at,
  hired: false,
  id,
  location: locality,
  phone: { number: '+393330000000', verified: true },
  phoneNumberShared: false,
  questions: list(4, (question) => ({
    answers: [{ uuid: `answer-${id}-${question}`, value: 'Rubinetto che perde' }],
    label: 'Di che cosa hai bisogno?',
    uuid: `question-${id}-${question}`,
  })),
  quoteCount: 5,
  quotes: list(5, (quote) => createQuote(id * 5 + quote, id)),
  schedule: { description: 'Il prima possibile', timingLabel: 'Urgente', timingValue: 'urgent' },
  selectedMerchants: [],
  status: 'APPROVED',
  statusChangedAt: at,
  taxonomy: { tag: { id: 7, name: 'Idraulico', uuid: 'tag-7' } },
  uuid: `request-${id}`,
});

/**
 * Sorts the timings and takes the middle one: for 15 runs that is index 7, the eighth smallest, so
 * a few slow runs don't move the result. With no runs it is 0.
 */
const median = (runs: number, measure: () => number): number =>
  list(runs, measure).sort((one, other) => one - other)[Math.floor(runs / 2)] ?? 0;

/**
 * Measures synchronous work only, in milliseconds; a promise that the operation returned would not
 * be awaited.
 */
const time = (operation: () => unknown): number => {
  const start = performance.now();
  operation();
  return performance.now() - start;
};

type Ratios = {
  /** Into an empty store. */
  first: number;
  /** The same records once more, as polling brings them. */
  again: number;
};

/**
 * How long 1,000 customer requests with 5 quotes each take into the store in one dispatch, in multiples of the time
 * that parsing and writing their JSON takes. `npm run measure` prints it.
 */
export const measureStore = (): Ratios => {
  const text = JSON.stringify(list(1000, createRequest));
  const payload = JSON.parse(text);
  const request = { NORMALIZE_ENTITIES: { meta: { schema: entitySchemas.customerRequests }, payload } };

  const json = median(15, () => time(() => JSON.stringify(JSON.parse(text))));
  // One store a run, because a store is empty only once. Their number must match the runs below:
  // when none is left, pop gives undefined, the dispatch is skipped and the run times nothing.
  const stores = list(15, () => createStore({ appName: 'Benchmark' }));
  const first = median(15, () => time(() => stores.pop()?.dispatch(request)));
  // This store is shared by all 15 runs. The first of them fills it, and the median keeps that one
  // slower run from counting.
  const store = createStore({ appName: 'Benchmark' });
  const again = median(15, () => time(() => store.dispatch(request)));
  return { again: again / json, first: first / json };
};
