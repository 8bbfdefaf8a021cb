/*
 * Runs the real store against the sandbox server to check that what the server sends can be read
 * through the selectors that screens use. Fixtures are picked once, by following one message to
 * its quote, request, merchant and tag, so that all cases speak of records that belong together.
 * Each row of the table then names a user to log in as, a load, a way to read the store and the
 * expected record. A mismatch can thus lie in the answer, in the reducer or in the selector.
 */
import { related } from '@sandbox/state/find';
import { connectSandbox } from '@/testing/connectSandbox';
import { storeLogin } from '@/testing/storedLogin';
import type { ApiRoute } from '../../api/ApiAction';
import { createStore } from '../createStore';
import type { Dispatch } from '../Dispatch';
import { entitiesSelector } from '../entitiesSelector';
import { meSelector } from '../meSelector';
import type { RootState } from '../RootState';
import { cardsSelector } from '../selectors/cards';
import { customerPhoneSelector } from '../selectors/customerPhones';
import { customerQuotesSelector } from '../selectors/customerQuotes';
import { customerRequestSelector } from '../selectors/customerRequests';
import { merchantQuoteSelectorByUuid } from '../selectors/merchantQuotes';
import { merchantRequestSelectorByUuid } from '../selectors/merchantRequests';
import { merchantSelectorById } from '../selectors/merchants';
import { merchantTagsSelector } from '../selectors/merchantTags';
import { messagesSelector } from '../selectors/messages';
import { servicesSelector } from '../selectors/services';
import { uploadSelector } from '../selectors/uploads';
import { getRequest } from './getRequest';
import { getMe } from './me';
import { getMerchant } from './merchants';
import { getServicesByRelation } from './services';

/**
 * Prepares a session for one user and returns a fresh store. Its initial state is given a country
 * and no entities, so the records that a case reads have to come from its own load.
 */
const logIn = (userId: number) => {
  // This connection is separate from the one that supplies the fixtures below. The comparison
  // works as long as both hold the same records under the same ids.
  const { grants } = connectSandbox();
  storeLogin();
  // The grant ties the access token to `userId`, which is how the sandbox can answer as a customer
  // in one case and as a merchant in the next. It has to be in place before the first call. The
  // expiry lies far ahead, so no token needs refreshing in the middle of a case.
  grants.push({
    accessExpiresAt: '2100-01-01T00:00:00.000Z',
    accessToken: 'access-1',
    clientId: '',
    impersonated: false,
    nonce: '',
    refreshToken: 'refresh-1',
    revoked: false,
    rotatedAt: null,
    socialProvider: null,
    userId,
  });
  return createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
};

// A conversation with an attachment, and all that it hangs on.
const sandbox = connectSandbox();
/**
 * A message with an attachment is preferred because the case for uploads compares the path of the
 * first attachment. If there is none, the first message still serves the other cases.
 */
const message = sandbox.messages.find(({ attachments }) => attachments.length > 0) ?? sandbox.messages[0];
/**
 * From here each record is found through a foreign key of the one before: message to quote, quote
 * to request and merchant, request to tag. Picking them independently would break cases that
 * expect the quote among the request's quotes or the tag in its taxonomy.
 */
const quote = related(sandbox.quotes, message?.quoteId ?? 0);
const request = related(sandbox.requests, quote.requestId);
const merchant = related(sandbox.merchants, quote.merchantId);
/**
 * The sandbox numbers its records, whereas the store keys them by text. That is why the
 * expectations below wrap ids in `String`: a request with id 12 is looked up and compared as '12'.
 */
const requestId = String(request.id);
const merchantUuid = merchant.uuid;
const tag = related(sandbox.tags, request.tagId);

/** Asks the server and hands the answer to the store, as the screens do that load it. */
const load =
  (route: ApiRoute, type: string, toPayload: (answer: unknown) => unknown = (answer) => answer) =>
  async (dispatch: Dispatch) => {
    // `toPayload` passes the answer on unchanged unless a reducer needs more than the answer
    // holds. The suggestions, for instance, are wrapped as `{ data, domain: 'TAGS' }`, because the
    // answer alone does not say to which domain it belongs.
    const { payload } = await dispatch({ API: { route } });
    await dispatch({ payload: toPayload(payload), type });
  };

/**
 * The user must be one who may see the record: `request.customerId` for the customer's side,
 * `merchant.userId` for the merchant's. `read` may return null or undefined, which the test body
 * treats as a record that did not arrive.
 */
type Case = [
  entity: string,
  userId: number,
  load: (dispatch: Dispatch) => Promise<unknown>,
  read: (state: RootState) => { toJS(): unknown } | null | undefined,
  expected: unknown,
];

/**
 * Six cases share this load, since one answer carries the request along with its phone, quotes,
 * merchants, messages and uploads. Each of the six then looks at a different part of the store to
 * see that the nested data was split up and filed.
 */
const getRequestOfCustomer = (dispatch: Dispatch) => dispatch(getRequest({ requestId }));

// Expected objects list just the fields that matter, and expected lists use `arrayContaining`,
// because the sandbox may hold more fields and more records than the fixtures name. Values that
// the server makes up, such as the URL of an upload, are matched by type with `expect.any`.
it.each<Case>([
  [
    'me',
    merchant.userId,
    (dispatch) => dispatch(getMe()),
    meSelector(),
    { id: String(merchant.userId), merchants: [{ id: String(merchant.id), name: merchant.name }], roles: ['MERCHANT'] },
  ],
  [
    'requests of customers',
    request.customerId,
    getRequestOfCustomer,
    (state) => customerRequestSelector()(state, 'BY_ID', requestId),
    {
      _status: request.status,
      customer: String(request.customerId),
      id: requestId,
      phone: request.phoneNumber,
      quotes: expect.arrayContaining([String(quote.id)]),
      taxonomy: { tag: { name: tag.name, uuid: tag.uuid } },
    },
  ],
  [
    'phones',
    request.customerId,
    getRequestOfCustomer,
    (state) => customerPhoneSelector()(state, 'BY_NUMBER', request.phoneNumber ?? ''),
    { number: request.phoneNumber, verified: true },
  ],
  [
    'quotes of customers',
    request.customerId,
    getRequestOfCustomer,
    (state) => customerQuotesSelector()(state, 'BY_IDS', [String(quote.id)]),
    { [quote.id]: { _status: quote.status, merchant: String(merchant.id), price: quote.price, request: requestId } },
  ],
  [
    'merchants who quoted',
    request.customerId,
    getRequestOfCustomer,
    (state) => merchantSelectorById()(state, String(merchant.id)),
    { name: merchant.name, profileImage: merchant.profileImage, user: String(merchant.userId), uuid: merchantUuid },
  ],
  [
    'messages',
    request.customerId,
    getRequestOfCustomer,
    (state) => messagesSelector()(state, 'BY_CONTEXT', String(quote.id), 'QUOTE'),
    { [message?.id ?? '']: { attachments: message?.attachments, body: message?.body, type: 'message' } },
  ],
  [
    'uploads',
    request.customerId,
    getRequestOfCustomer,
    (state) => uploadSelector()(state, 'BY_MORPH', message?.id ?? '', 'MESSAGE'),
    { path: message?.attachments[0], persisted: true, urls: { source: expect.any(String) } },
  ],
  [
    'merchants with their public profile',
    request.customerId,
    (dispatch) => dispatch(getMerchant({ merchantUuid })),
    (state) => merchantSelectorById()(state, String(merchant.id)),
    { name: merchant.name, profileImage: { urls: { source: expect.any(String) } }, reviews: {}, slug: merchant.slug },
  ],
  [
    'requests of merchants',
    merchant.userId,
    load({ domain: 'merchantRequests', name: 'GET', params: { requestUuid: request.uuid } }, 'MERCHANT_REQUEST_GOT'),
    (state) => merchantRequestSelectorByUuid()(state, request.uuid),
    { id: requestId, questions: request.questions },
  ],
  [
    'quotes of merchants',
    merchant.userId,
    load({ domain: 'merchantQuotes', name: 'GET', params: { quoteUuid: quote.uuid } }, 'MERCHANT_QUOTE_GOT'),
    (state) => merchantQuoteSelectorByUuid()(state, String(quote.id)),
    { request: { id: requestId }, uuid: quote.uuid },
  ],
  [
    'services of merchants',
    merchant.userId,
    async (dispatch) => {
      // The merchant's own profile is loaded first, so that the tags arrive in a store that
      // already knows the user.
      await dispatch(getMe());
      // `as const` keeps 'merchantTags' and 'QUERY' as literal types. Without it they would widen
      // to `string` and no longer tell one route from another.
      const route = { domain: 'merchantTags', name: 'QUERY', params: { merchantUuid } } as const;
      // `load` returns a function that still waits for `dispatch`, hence the second pair of
      // brackets. The uuid is added to the payload because the reducer is to be told whose tags
      // these are.
      await load(route, 'MERCHANT_TAGS_GOT', (merchantTags) => ({ merchantTags, merchantUuid }))(dispatch);
    },
    merchantTagsSelector(),
    expect.arrayContaining([expect.objectContaining({ tagName: tag.name, tagUuid: tag.uuid })]),
  ],
  [
    'services',
    request.customerId,
    (dispatch) => dispatch(getServicesByRelation({ relationId: merchantUuid, relationType: 'merchant' })),
    servicesSelector(),
    { [tag.serviceId]: { id: String(tag.serviceId), relations: { merchant: [merchantUuid] } } },
  ],
  [
    'cards',
    merchant.userId,
    load({ domain: 'cards', name: 'QUERY' }, 'CARDS_GOT'),
    cardsSelector(),
    expect.arrayContaining([expect.objectContaining({ id: sandbox.cards[0]?.id, name: sandbox.cards[0]?.name })]),
  ],
  [
    'packs of credits',
    merchant.userId,
    load({ domain: 'creditPacks', name: 'QUERY' }, 'CREDIT_PACKS_GOT'),
    (state) => entitiesSelector(state).get('creditPacks'),
    expect.arrayContaining([expect.objectContaining({ id: sandbox.creditPacks[0]?.id })]),
  ],
  [
    'reviews',
    merchant.userId,
    load({ domain: 'reviews', name: 'GET_REVIEWS', params: { merchantId: merchant.id } }, 'REVIEWS_GOT'),
    (state) => entitiesSelector(state).get('reviews').toList(),
    expect.arrayContaining([expect.objectContaining({ merchantId: String(merchant.id), rating: expect.any(Number) })]),
  ],
  [
    'the linked PayPal account',
    sandbox.payPalAccounts[0]?.userId ?? 0,
    load({ domain: 'paypal', name: 'GET' }, 'PAYPAL_GOT'),
    (state) => entitiesSelector(state).get('paypal'),
    { email: sandbox.payPalAccounts[0]?.email },
  ],
  [
    'tags',
    request.customerId,
    load({ domain: 'tags', name: 'QUERY', query: { service: tag.serviceId } }, 'TAGS_GOT'),
    (state) => entitiesSelector(state).get('tags'),
    expect.arrayContaining([expect.objectContaining({ name: tag.name, uuid: tag.uuid })]),
  ],
  [
    'suggestions',
    request.customerId,
    load({ domain: 'suggestions', name: 'TAGS', query: { q: tag.name } }, 'SUGGESTIONS_GOT', (data) => ({
      data,
      domain: 'TAGS',
    })),
    (state) => entitiesSelector(state).get('suggestions').get('TAGS'),
    expect.arrayContaining([expect.objectContaining({ id: String(tag.id), name: tag.name })]),
  ],
  [
    'the potential of a service',
    request.customerId,
    load(
      { domain: 'merchantPotential', name: 'QUERY', query: { lat: 45.46, lng: 9.19, serviceId: tag.serviceId } },
      'MERCHANT_POTENTIAL_GOT',
    ),
    (state) => entitiesSelector(state).get('merchantPotential'),
    { value: expect.any(Number) },
  ],
  [
    'settings',
    merchant.userId,
    async (dispatch) => {
      // As with the merchant's tags, the user is in the store before the settings arrive.
      await dispatch(getMe());
      const route = { domain: 'settings', name: 'GET_SETTINGS_NOTIFICATIONS' } as const;
      await load(route, 'SETTINGS_NOTIFICATIONS_GOT')(dispatch);
    },
    (state) => entitiesSelector(state).get('settings'),
    { notifications: { global: expect.anything() } },
  ],
  [
    'the taxonomy',
    merchant.userId,
    load({ domain: 'taxonomy', name: 'QUERY' }, 'TAXONOMY_TREE_GOT'),
    (state) => entitiesSelector(state).get('taxonomy'),
    expect.arrayContaining([expect.objectContaining({ name: sandbox.categories[0]?.name })]),
  ],
])('brings %s from the server to the screens', async (_, userId, fetch, read, expected) => {
  // A new store for each row keeps records loaded by one case from satisfying another.
  const store = logIn(userId);
  // `fetch` is the row's own load function here and hides the global of that name. Awaiting it
  // matters: the state is read right afterwards and must already hold the answer.
  await fetch(store.dispatch);
  // `toJS` turns nested immutable collections into plain data that Jest can compare. A record that
  // is missing gives undefined, which neither matcher accepts, so the case fails instead of
  // passing unnoticed.
  const records = read(store.getState())?.toJS();
  // Lists are compared with `toEqual`, which honours the `arrayContaining` matcher given as the
  // expectation. Single records go through `toMatchObject`, which ignores additional fields;
  // inside lists, `objectContaining` gives the same leeway.
  if (Array.isArray(records)) expect(records).toEqual(expected);
  else expect(records).toMatchObject(expected as object);
});
