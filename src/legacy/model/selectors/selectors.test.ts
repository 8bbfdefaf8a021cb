/*
 * Runs selectors on small states and checks which records come out and in what order. Plain
 * objects are turned into a store state by one helper, and results are mostly compared by their
 * ids. Some cases compare the returned objects themselves, as memoized selectors must hand back
 * the same one while their inputs stay the same.
 */
import { fromJS, Map as ImmutableMap } from 'immutable';
import { applyRelationsToServices } from '../entities/services/applyRelationsToServices';
import type { RootState } from '../RootState';
import { rootReducer } from '../rootReducer';
import { billingAddressesSelector } from './billingAddresses';
import { cardsSelector } from './cards';
import { customerPhoneSelector } from './customerPhones';
import { customerQuotesSelector, didMerchantFollowUpOnTheQuote } from './customerQuotes';
import { customerRequestSelector, customerRequestsSelector } from './customerRequests';
import { mapValuesToBillingAddress } from './mapValuesToBillingAddress';
import { merchantQuoteSelectorByUuid } from './merchantQuotes';
import { merchantTagsSelector } from './merchantTags';
import { messagesSelector } from './messages';
import { filterByRelations, servicesSelector } from './services';
import { pagesRouteSelector } from './staticPages';
import { uploadSelector } from './uploads';

/**
 * The literals become immutable collections and then pass through the root reducer, so the
 * selectors read a state that it has handled. `others` sits beside the entities, for parts such as
 * the config.
 */
const createState = (entities: object, others = {}): RootState =>
  rootReducer({ reset: true })(fromJS({ entities, ...others }) as unknown as RootState, { type: '' });

/** The ids of a list or table, in its order. */
const idsOf = (records: { valueSeq(): Iterable<{ get(name: 'id'): unknown }> }) =>
  [...records.valueSeq()].map((record) => record.get('id'));

/**
 * Keyed by id as in the store; of two records with the same id the later one would replace the
 * earlier.
 */
const byId = (...records: Array<{ id: string }>) => Object.fromEntries(records.map((record) => [record.id, record]));

const dated = (id: string, createdAt: string, fields = {}) => ({ createdAt, id, ...fields });

it("gives the customer's requests newest first, and the same list until they change", () => {
  // Stored as 1, 2, 3 but dated so that 2 is newest and 1 oldest; the deleted one is the lost one.
  const customer = byId(
    dated('1', '2026-01-01'),
    dated('2', '2026-01-03', { _status: 'DELETED' }),
    dated('3', '2026-01-02'),
  );
  const state = createState({ requests: { customer, merchant: [] } });
  const select = customerRequestsSelector();
  expect(idsOf(select(state))).toEqual(['2', '3', '1']);
  expect(idsOf(select(state, 'BY_ONGOING'))).toEqual(['3', '1']);
  expect(idsOf(select(state, 'BY_LOST'))).toEqual(['2']);
  // The state is a new object but its entities are not, so the cached list itself has to come
  // back. An equal copy would fail `toBe`.
  expect(select(state.set('granted', false), 'BY_LOST')).toBe(select(state, 'BY_LOST'));
  // The records are keyed by text, so the number 1 finds nothing.
  expect(customerRequestSelector()(state, 'BY_ID', 1 as never)).toBeUndefined();
});

it('counts a request as lost once it has run out, though nothing else has changed', () => {
  // Starts one minute before the request expires.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-01-01T12:00:00Z'));
  const customer = byId(dated('1', '2026-01-01', { expiresAt: '2026-01-01T12:01:00Z' }));
  const state = createState({ requests: { customer, merchant: [] } });
  const select = customerRequestsSelector();
  expect(idsOf(select(state, 'BY_ONGOING'))).toEqual(['1']);
  // Exactly the moment of expiry, which counts as expired; it also begins a new minute, which is
  // what makes the cached list give way.
  clock.mockReturnValue(Date.parse('2026-01-01T12:01:00Z'));
  // A new state object is needed as well: with identical arguments the selector would return its
  // last result without looking at the minute.
  expect(idsOf(select(state.set('granted', false), 'BY_ONGOING'))).toEqual([]);
  // No hook restores mocks in this suite, so the real clock has to be put back here for the tests
  // that follow.
  clock.mockRestore();
});

it('gives quotes by their ids in the common order', () => {
  const customer = byId(dated('1', '2026-01-01'), dated('2', '2026-01-02'), dated('3', '2026-01-03'));
  const state = createState({ quotes: { customer, merchant: [{ id: '4', uuid: 'a' }] } });
  // The order comes from the dates, not from the ids asked for, and the unknown 9 is passed over.
  expect(idsOf(customerQuotesSelector()(state, 'BY_IDS', ['1', '3', '9']))).toEqual(['3', '1']);
  // No quote has the uuid '4', so the search falls back to the id.
  expect(merchantQuoteSelectorByUuid()(state, '4')?.get('uuid')).toBe('a');
});

it('gives the conversation of one quote, oldest message first', () => {
  const context = (objectId: string) => ({ context: { objectId, objectType: 'QUOTE' } });
  // The newer message is stored first, so the expected order can come from sorting alone; `c`
  // belongs to another quote.
  const messages = byId(
    dated('b', '2026-01-02', context('1')),
    dated('a', '2026-01-01', context('1')),
    dated('c', '2026-01-01', context('2')),
  );
  expect(idsOf(messagesSelector()(createState({ messages }), 'BY_CONTEXT', '1', 'QUOTE'))).toEqual(['a', 'b']);
});

it('gives the latest upload of a record', () => {
  // Two uploads share the record and the later entry wins. The third has no `morphs` at all, which
  // the search must bear.
  const uploads = {
    a: { morphs: ['MESSAGE/1'], path: 'a' },
    b: { morphs: ['MESSAGE/1'], path: 'b' },
    c: { path: 'c' },
  };
  expect(uploadSelector()(createState({ uploads }), 'BY_MORPH', '1', 'MESSAGE')?.get('path')).toBe('b');
});

it('gives the billing address that was used last first', () => {
  const address = (id: string, lastTransactionDate: string | null, valid = true) => ({
    id,
    lastTransactionDate,
    valid,
  });
  // The invalid address has the latest date, so it would lead the list if it were not filtered
  // out. The one never used has no date and goes last.
  const billingAddresses = [
    address('never', null),
    address('earlier', '2026-01-01'),
    address('later', '2026-02-01'),
    address('invalid', '2026-03-01', false),
  ];
  const state = createState({ billingAddresses });
  expect(idsOf(billingAddressesSelector()(state, 'BY_VALID'))).toEqual(['later', 'earlier', 'never']);
});

it('gives the card that lasts longest first', () => {
  const card = (id: string, expiringMonth: string, expiringYear: string) => ({ expiringMonth, expiringYear, id });
  // January 2027 outlasts December 2026, so the year must weigh more than the month. The other two
  // expire together and keep their stored order.
  const cards = [card('a', '12', '2026'), card('b', '01', '2027'), card('c', '12', '2026')];
  expect(idsOf(cardsSelector()(createState({ cards })))).toEqual(['b', 'a', 'c']);
});

it('gives the phone that was verified last', () => {
  const phone = (number: string, lastUpdatedAt: string, verified: boolean) => ({ lastUpdatedAt, number, verified });
  // The third number is the most recent but unverified, so the second is expected.
  const customer = {
    1: phone('1', '2026-01-01', true),
    2: phone('2', '2026-01-02', true),
    3: phone('3', '2026-01-03', false),
  };
  const state = createState({ phones: { customer } });
  expect(customerPhoneSelector()(state, 'BY_LAST_UPDATED_VERIFIED')?.get('number')).toBe('2');
});

it('gives the recommended services by name or by score', () => {
  const service = (id: string, name: string, recommendationScore: number, recommended = true) => ({
    id,
    name,
    recommendationScore,
    recommended,
  });
  // The third service has the lowest score and the first name in the alphabet, so it would lead
  // both lists if it were not left out.
  const services = byId(service('1', 'Idraulico', 1), service('2', 'Elettricista', 2), service('3', 'Altro', 0, false));
  const select = servicesSelector();
  const state = createState({ services });
  expect(idsOf(select(state, 'BY_RECOMMENDED_SERVICES', 'BY_NAME'))).toEqual(['2', '1']);
  // Without an order the score decides, ascending: 1 before 2.
  expect(idsOf(select(state, 'BY_RECOMMENDED_SERVICES'))).toEqual(['1', '2']);
  expect(select(state).size).toBe(3);
});

it('gives a customer no services to work on, and the same none each time', () => {
  const state = createState({ me: { merchants: [] } });
  const tags = merchantTagsSelector()(state);
  expect(tags.size).toBe(0);
  // Compares identity: the selector falls back to one shared empty list rather than making a new
  // one per call.
  expect(merchantTagsSelector()(state)).toBe(tags);
});

it('tells a quote that was followed up by the presence of the date alone', () => {
  // A key that holds null still counts as present; only the missing key means no follow-up.
  const quotes = [{}, { merchantFirstAnswerAt: null }].map((fields) => ({ quote: fromJS(fields) as never }));
  expect(quotes.map(didMerchantFollowUpOnTheQuote)).toEqual([false, true]);
});

it('completes the address of a web page', () => {
  const state = createState({}, { config: { staticPages: { faqCustomer: 'https://example.org/faq' } } });
  const query = { from: 'app' };
  expect(pagesRouteSelector()(state, { name: 'faqCustomer', query })).toBe('https://example.org/faq?from=app');
});

it('finds services by all of the given relations', () => {
  const relations = { category: ['1'], merchant: ['m'] };
  const service = applyRelationsToServices({ relations, services: [{ id: 4 }] }).first();
  const isFound = (wanted: Parameters<typeof filterByRelations>[0]) => service && filterByRelations(wanted)(service);
  // No wanted relations match any service, while one that fails, here merchant `n`, is enough to
  // rule it out.
  expect([{}, { category: '1', merchant: 'm' }, { category: '1', merchant: 'n' }].map(isFound)).toEqual([
    true,
    true,
    false,
  ]);
});

it('sends fiscal codes along where they are asked for', () => {
  const values = ImmutableMap({ billTo: 'Rossi', taxCode: 'RSS', vatCode: '123' });
  // The VAT code is looked up under the company's activity type, which this map lacks; its PRIVATE
  // entry has no effect, so the code stays out although the form holds one.
  const body = mapValuesToBillingAddress({
    paymentTaxCodeRequired: ImmutableMap({ PRIVATE: true }),
    paymentVatCodeRequired: ImmutableMap({ PERSONAL: false, PRIVATE: true }),
    values,
  });
  expect(body).toMatchObject({ name: 'Rossi', taxCode: 'RSS' });
  expect(body).not.toHaveProperty('vatCode');
});
