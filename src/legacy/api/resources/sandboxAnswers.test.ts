/*
 * Sends API routes through a store that a sandbox answers, and checks that the store accepts the
 * answers. The route tables are built at load time from the records of createState, so their ids
 * and uuids have to match those in the sandbox that logIn sets up. One test goes through what each
 * user owns, one through what a guest reads, and one through single calls with their bodies. The
 * last test sends nothing: it compares the names in these tables with apiRoutes, so a new route
 * has to go into a table or into unasked.
 */
import { createState } from '@sandbox/data/createState';
import { logInToSandbox } from '@/testing/logInToSandbox';
import { createStore } from '../../model/createStore';
import { getRequest } from '../../model/thunks/getRequest';
import type { ApiAction, ApiRoute } from '../ApiAction';
import { apiRoutes } from '../apiRoutes';

/** A store whose calls are answered by a sandbox of its own, for the owner of the account. */
const logIn = async (email: string) => {
  // The login has to come first, because its answer gives the roles that the store starts with.
  // Some decoders depend on them: without the merchant role in the state, notification settings
  // that hold a merchant part would be refused.
  const { roles } = (await logInToSandbox(email)).user;
  return createStore({
    appName: 'Test',
    initialState: { config: { i18n: { country: 'IT' } }, entities: { me: { roles } } },
  });
};

/**
 * Read once while the file loads, not inside a test: it.each and the route tables need the records
 * before the first test runs.
 */
const { categories, merchants, payPalAccounts, preferences, quotes, requests, requestViews, tags, forms, users } =
  createState();

const all = { 'page[limit]': 0, 'page[offset]': 0 };

/** What the older screens read of everybody who is logged in, customer or not. */
const routesOfUser: ApiRoute[] = [
  { domain: 'me', name: 'GET' },
  { domain: 'me', name: 'GET_API' },
  { domain: 'counters', name: 'QUERY' },
  { domain: 'devices', name: 'GET' },
  { domain: 'settings', name: 'GET_SETTINGS_NOTIFICATIONS' },
  { domain: 'customerPhones', name: 'GET_PHONES', query: all },
  { domain: 'customerRequests', name: 'QUERY', query: { 'filter[active]': 1, ...all } },
  { domain: 'customerRequests', name: 'QUERY', query: { 'filter[active]': 0, ...all } },
];

/** What they read beside it of a merchant. */
const routesOfMerchant = (merchantId: number, merchantUuid: string): ApiRoute[] => {
  // Asks only for a merchantId, so the same filter serves preferences, quotes and request views.
  const isOwn = (record: { merchantId: number }) => record.merchantId === merchantId;
  // A preference knows its tag by id alone, while the routes below want the uuid. Filtering inside
  // flatMap drops a preference whose tag isn't found, where a plain find would leave undefined in
  // the list.
  const ownTags = preferences.filter(isOwn).flatMap(({ tagId }) => tags.filter(({ id }) => id === tagId));
  // Seven routes are fixed; the others grow with the records: one for each own tag, three for each
  // quote and two for each request view. A merchant with two tags, one quote and one view gets 7 +
  // 2 + 3 + 2 = 14. Without tags the recommendations are still asked for, with an empty filter.
  // Quotes are addressed by uuid on the merchant's route and by numeric id on the other two.
  return [
    { domain: 'merchants', name: 'GET', params: { merchantUuid } },
    { domain: 'merchantPhones', name: 'GET_PHONE' },
    { domain: 'merchantTags', name: 'QUERY', params: { merchantUuid } },
    ...ownTags.map(
      ({ uuid }) => ({ domain: 'merchantTags', name: 'GET', params: { merchantUuid, tagUuid: uuid } }) as const,
    ),
    {
      domain: 'tags',
      name: 'GET_RECOMMENDATIONS',
      query: { 'filter[tagUuids]': ownTags.map(({ uuid }) => uuid).join(), ...all },
    },
    { domain: 'reviews', name: 'GET_REVIEWS', params: { merchantId }, query: all },
    { domain: 'cards', name: 'QUERY' },
    { domain: 'creditPacks', name: 'QUERY' },
    ...quotes.filter(isOwn).flatMap(
      ({ id, uuid }) =>
        [
          { domain: 'merchantQuotes', name: 'GET', params: { quoteUuid: uuid } },
          { domain: 'quotes', name: 'GET', params: { quoteId: id } },
          { domain: 'messages', name: 'QUERY', params: { quoteId: id } },
        ] as const,
    ),
    ...requestViews.filter(isOwn).flatMap(
      ({ requestId: requestUuid }) =>
        [
          { domain: 'merchantRequests', name: 'GET', params: { requestUuid } },
          { domain: 'merchantRequests', name: 'GET_MAKE_A_QUOTE_INFO', params: { requestUuid } },
        ] as const,
    ),
  ];
};

// Each remaining user becomes a test of their own, so one refused answer doesn't hide the results
// of the others. The title takes the address from the record.
it.each(users.filter(({ email }) => !email.endsWith('@posta.example')))(
  '$email understands all that is theirs',
  async ({ email, id }) => {
    const store = await logIn(email);
    // Undefined for somebody without a merchant record, who then gets none of the merchant routes.
    const merchant = merchants.find(({ userId }) => userId === id);
    // The PayPal route is asked only of users with a linked account, since the loop below expects
    // every route in the list to succeed.
    const hasPayPal = payPalAccounts.some(({ userId }) => userId === id);
    const routes: ApiRoute[] = [
      ...routesOfUser,
      ...(merchant ? routesOfMerchant(merchant.id, merchant.uuid) : []),
      ...(hasPayPal ? [{ domain: 'paypal', name: 'GET' } as const] : []),
    ];
    // The calls go out one after the other on the same store, so a later route meets whatever
    // state the earlier answers left.
    for (const route of routes) {
      const { ok, payload } = await store.dispatch({ API: { route } });
      // The route stands on both sides so that a failure shows which call went wrong. The payload
      // may be anything but null or undefined, so an empty list passes too.
      expect([route, ok, payload]).toEqual([route, true, expect.anything()]);
    }
    // Runs through the requests of all customers, not just those of this user, to see that the
    // others are refused.
    for (const { customerId, uuid } of requests) {
      const { ok } = await store.dispatch(getRequest({ requestId: uuid }));
      // Success is expected exactly when the request belongs to the user: for the user with id 1,
      // a request with customerId 1 must give true and one with customerId 2 must give false.
      expect([uuid, ok]).toEqual([uuid, customerId === id]);
    }
  },
);

/**
 * Fourteen routes are fixed, four of them from the two search texts, of which one is empty. Each
 * category and each tag adds one and each form adds three, one for every intent. With 2
 * categories, 5 tags and 1 form that makes 14 + 2 + 5 + 3 = 24.
 */
const guestRoutes: ApiRoute[] = [
  { domain: 'configs', name: 'GET_CONFIG' },
  { domain: 'presence', name: 'GET', query: { userUuids: users.map(({ uuid }) => uuid).join() } },
  { domain: 'geocoder', name: 'AUTOCOMPLETE_GEOCODE', query: { lang: 'it-IT', q: 'via torino' } },
  { domain: 'geocoder', name: 'REVERSE_GEOCODE', query: { lang: 'it-IT', lat: 45.46, lon: 9.19 } },
  ...['', 'idra'].flatMap(
    (q) =>
      [
        { domain: 'suggestions', name: 'SERVICES', query: { q, ...all } },
        { domain: 'suggestions', name: 'TAGS', query: { q, ...all } },
      ] as const,
  ),
  { domain: 'taxonomy', name: 'QUERY' },
  { domain: 'merchants', name: 'GET_TAXONOMY_TREE' },
  ...categories.map(({ id: category }) => ({ domain: 'tags', name: 'QUERY', query: { category } }) as const),
  ...tags.map(({ uuid: tagUuid }) => ({ domain: 'tags', name: 'GET', params: { tagUuid } }) as const),
  ...forms.flatMap(({ tagId: tagUuid }) =>
    ['QUOTE', 'AVAILABILITY', 'QUESTION'].map(
      (intent) => ({ domain: 'forms', name: 'QUERY', params: { tagUuid }, query: { intent } }) as const,
    ),
  ),
  { domain: 'services', name: 'GET_BY_GROUP', params: { categoryId: 201, serviceGroupId: 301 } },
  { domain: 'services', name: 'GET_BY_RELATION', query: { merchant: merchants[0]?.uuid } },
  { domain: 'services', name: 'GET_RECOMMENDED', query: { selectedServices: '401,402' } },
  { domain: 'merchantPotential', name: 'QUERY', query: { lat: 45.46, lng: 9.19, serviceId: 401 } },
];

it('a guest understands the whole catalogue', async () => {
  // The store belongs to a logged-in customer, as logIn needs an address; what makes these calls a
  // guest's is the auth: false that goes with each of them.
  const store = await logIn('carla@demo.example');
  for (const route of guestRoutes) {
    const { ok, payload } = await store.dispatch({ API: { route, auth: false } });
    expect([route, ok, payload]).toEqual([route, true, expect.anything()]);
  }
});

/**
 * A row holds the fields of an API action beside the address of its sender. The test takes the
 * address off again before it dispatches the rest.
 */
type Call = ApiAction['API'] & { email: string };

const customer = 'carla@demo.example';
const merchant = 'marco@demo.example';
const newcomer = 'piera@demo.example';
/**
 * Spread into a row to send it without authentication. The address is still needed to get a store,
 * though the call itself goes out with auth: false.
 */
const guest = { auth: false, email: customer };

/**
 * The request below names the same address, but doesn't need this account to be created first:
 * every row logs in anew and gets its own sandbox.
 */
const account = {
  email: 'anna@posta.example',
  name: 'Anna',
  surname: 'Conti',
  password: 'secret',
  merchant: {
    name: 'Anna Impianti',
    locality: { fullAddress: 'Via Solari 19, 20144 Milano MI, Italia' },
    maximumWorkingDistance: '20',
    phone: { number: '3470001122' },
    taxonomy: { services: [401, 402] },
  },
  analytics: {},
};
/**
 * The tag comes from the sandbox records, so that it is one the server knows. The place has an
 * address without coordinates, which covers the case of null for both.
 */
const ticket = {
  analytics: { adform: {}, intent: 'QUOTE', query: {}, source: { type: 'request-maker' } },
  attachments: { description: null, paths: [] },
  contactableViaPhoneCall: true,
  contactableViaWhatsApp: false,
  customer: { email: 'anna@posta.example', phone: '3470001122' },
  fields: [],
  geography: {
    addressType: 'locality',
    fullAddress: 'Monza MB, Italia',
    latitude: null,
    longitude: null,
  },
  questions: [],
  taxonomy: { tag: { uuid: tags[0]?.uuid } },
  timing: 'Non ho fretta',
  timingValue: 'no-date',
};
const company = { activityType: 'PERSONAL', activityYears: null, name: 'Rinaldi', vatCode: '07643520567' };
/**
 * Both upload routes get this same body, the current one and the legacy one.
 */
const picture = {
  content: 'aGVsbG8=',
  destination: { category: 'message' },
  mimeType: 'image/png',
  name: 'tubo.png',
  size: 5,
};
const reviewer = { id: '1', email: customer, name: 'Carla', surname: 'Bianchi' };
const seenAt = '2027-03-10T09:00:00+01:00';
/**
 * Goes only with the app feedback call; the other rows set no headers.
 */
const platformVersion = { 'X-Tarvelino-Application-Platform-Version': '15' };

/** Calls that change something or are part of a step, with the bodies that the older screens send. */
const calls: Call[] = [
  { email: customer, route: { domain: 'auth', name: 'CREATE_SESSION' } },
  { ...guest, route: { domain: 'auth', name: 'FORGOT_PASSWORD' }, body: { email: customer } },
  { ...guest, route: { domain: 'auth', name: 'MAGIC_LINK' }, body: { email: customer } },
  { ...guest, route: { domain: 'me', name: 'CREATE' }, body: account },
  { email: customer, route: { domain: 'me', name: 'UPDATE' }, body: { name: 'Carla', surname: 'Rossi' } },
  {
    email: customer,
    headers: platformVersion,
    route: { domain: 'me', name: 'LEAVE_APP_FEEDBACK' },
    body: { role: 'CUSTOMER', touchpoint: 'requestMaker', type: 'POSITIVE' },
  },
  { email: customer, route: { domain: 'me', name: 'DELETE' } },
  { email: merchant, route: { domain: 'me', name: 'TRIGGER_AUTORECHARGE' } },
  { email: merchant, route: { domain: 'me', name: 'UPDATE_AUTORECHARGE' }, body: { autorecharge: null } },
  { email: merchant, route: { domain: 'presence', name: 'POST' } },
  { email: customer, route: { domain: 'devices', name: 'CREATE' }, body: { vendorId: 'phone', applicationId: 'app' } },
  { email: customer, route: { domain: 'devices', name: 'DELETE', params: { deviceId: 51 } } },
  {
    email: customer,
    route: { domain: 'settings', name: 'UPDATE_SETTINGS_NOTIFICATIONS' },
    body: { global: { marketing: true, whatsapp: false } },
  },
  { email: merchant, route: { domain: 'events', name: 'EMIT' }, body: { name: 'MERCHANT_REQUESTS_OPENED' } },
  {
    email: merchant,
    route: { domain: 'feedbacks', name: 'SEND' },
    body: { category: 'MERCHANT_QUOTE_DETAIL_IMPROVE_REQUEST', message: 'Poche foto', subject: 'uuid' },
  },

  { ...guest, route: { domain: 'requests', name: 'CREATE' }, body: ticket },
  { ...guest, route: { domain: 'subscribedEmails', name: 'CHECK_SUBSCRIBED_EMAIL', params: { email: customer } } },
  {
    email: customer,
    route: { domain: 'requests', name: 'UPDATE', params: { requestId: 610 } },
    body: { hiredFlow: { snoozed: true } },
  },
  {
    email: customer,
    route: { domain: 'customerRequests', name: 'UPDATE', params: { requestId: 601 } },
    body: { phone: { number: '3470001122' } },
  },
  {
    email: customer,
    route: { domain: 'customerRequests', name: 'DELETE', params: { requestId: 601 } },
    body: { message: 'Ho cambiato idea' },
  },
  {
    email: customer,
    route: { domain: 'quotes', name: 'ACTIVITIES', params: { quoteId: 1001 } },
    body: { name: 'CALL_ME' },
  },
  { email: customer, route: { domain: 'quotes', name: 'UPDATE', params: { quoteId: 1001 } }, body: { hired: true } },
  {
    email: customer,
    route: { domain: 'messages', name: 'CREATE', params: { quoteId: 1001 } },
    body: { body: 'A che ora?', sender: '1' },
  },
  {
    email: customer,
    route: {
      domain: 'messages',
      name: 'UPDATE',
      params: { quoteId: 1001, messageId: 'b2000000-0000-4000-8000-000000100100' },
    },
    body: { seenAt },
  },
  {
    email: customer,
    route: { domain: 'customerPhones', name: 'CREATE_VERIFICATION_CODE', params: { phoneNumber: '+39 3339876543' } },
  },
  {
    email: customer,
    route: { domain: 'customerPhones', name: 'VERIFY_PHONE', params: { phoneNumber: '+39 3339876543' } },
    body: { verificationCode: '1234' },
  },

  {
    email: merchant,
    route: { domain: 'merchantRequests', name: 'UPDATE', params: { requestUuid: 641 } },
    body: { seenAt },
  },
  {
    email: merchant,
    route: { domain: 'merchantQuotes', name: 'ASK_REFUND', params: { quoteUuid: 1105 } },
    body: { reason: 'OTHER' },
  },
  {
    email: merchant,
    route: { domain: 'merchantQuotes', name: 'GET_ENGAGE_BY_VIEW_CONSUMER_PHONE_NUMBER', params: { quoteUuid: 1102 } },
  },
  { email: merchant, route: { domain: 'merchantQuotes', name: 'REVIEW_REQUEST', params: { quoteUuid: 1105 } } },
  { email: merchant, route: { domain: 'merchants', name: 'UPDATE', params: { merchantId: 104 } }, body: company },
  {
    email: merchant,
    route: {
      domain: 'merchants',
      name: 'UPDATE_WITH_UUID',
      params: { merchantUuid: 'a1000000-0000-4000-8000-000000000104' },
    },
    body: { galleryImages: ['merchant_gallery_images/marco-1.png'] },
  },
  {
    email: merchant,
    route: { domain: 'merchants', name: 'ASK_FOR_REVIEW', params: { merchantId: 104 } },
    body: { emails: [customer] },
  },
  {
    email: newcomer,
    route: { domain: 'merchantPhones', name: 'CREATE_VERIFICATION_CODE', params: { phoneNumber: '3475556677' } },
  },
  {
    email: newcomer,
    route: { domain: 'merchantPhones', name: 'VERIFY_PHONE', params: { phoneNumber: '3475556677' } },
    body: { verificationCode: '1234' },
  },
  { email: merchant, route: { domain: 'uploads', name: 'CREATE' }, body: picture },
  { email: merchant, route: { domain: 'uploads', name: 'CREATE_LEGACY' }, body: picture },

  { email: customer, route: { domain: 'reviews', name: 'CHECK_AVAILABILITY', params: { merchantId: 104 } } },
  {
    email: customer,
    route: { domain: 'reviews', name: 'CREATE', params: { merchantId: 141 } },
    body: { rating: 4, comment: 'Bravi!', user: reviewer },
  },
  { email: customer, route: { domain: 'reviews', name: 'GET_REVIEW', params: { merchantId: 104, reviewId: 801 } } },
  {
    email: merchant,
    route: { domain: 'reviews', name: 'REPLY', params: { merchantId: 104, reviewId: 801 } },
    body: { body: ' Grazie! ' },
  },

  { email: merchant, route: { domain: 'cards', name: 'CREATE_CARD_SECRET' } },
  { email: merchant, route: { domain: 'cards', name: 'CREATE' }, body: { primary: true, token: 'pm_card_4242_0931' } },
  {
    email: merchant,
    route: { domain: 'cards', name: 'UPDATE', params: { cardId: 'card-2' } },
    body: { primary: true },
  },
  { email: merchant, route: { domain: 'cards', name: 'DELETE', params: { cardId: 'card-2' } } },
  { email: merchant, route: { domain: 'paypal', name: 'LINK' }, body: { nonce: 'once' } },
  { email: merchant, route: { domain: 'paypal', name: 'UNLINK' } },
  {
    email: merchant,
    route: { domain: 'transactions', name: 'CREATE' },
    body: {
      googlePlayStore: { purchaseToken: 'token' },
      paymentSystem: 'GOOGLE_PLAY_IAP',
      productTemplateUid: 'pack-10',
    },
  },

  { ...guest, route: { domain: 'validate', name: 'EMAIL' }, body: { emailAddress: customer } },
  { ...guest, route: { domain: 'validate', name: 'PHONE' }, body: { phoneNumber: '3471234567' } },
  { ...guest, route: { domain: 'validate', name: 'TAX_CODE' }, body: { taxCode: 'RNLMRC80A01F205Z' } },
  { ...guest, route: { domain: 'validate', name: 'VAT_CODE' }, body: { vatCode: '07643520567' } },
  { ...guest, route: { domain: 'geocoder', name: 'AUTOCOMPLETE_GEOCODE_TRACK' }, body: { requestId: 'request' } },
  { ...guest, route: { domain: 'geocoder', name: 'REVERSE_GEOCODE_TRACK' }, body: { requestId: 'request' } },
];

/**
 * Once domain and name come from a union, TypeScript can't tell which names belong to which
 * domain, so the name is compared as a string among the entries. The [1] takes the definition out
 * of the pair of name and definition.
 */
const codecsOf = ({ domain, name }: ApiRoute): { makeDecoder?: unknown } =>
  Object.entries(apiRoutes[domain]).find(([other]) => other === name)?.[1];

// Taking email out leaves route, body, headers and auth in API, just as the action wants them. As
// each row has its own store and sandbox, deleting the account or a card in one row can't spoil
// the next, and rows may be reordered.
it.each(calls)('$email may call $route.domain $route.name', async ({ email, ...API }) => {
  const store = await logIn(email);
  const { ok, payload } = await store.dispatch({ API });
  expect(ok).toBe(true);
  // Only a route with a decoder promises a payload. For one without, such as the check of a
  // subscribed email, success alone is enough.
  if (codecsOf(API.route).makeDecoder) expect(payload).toEqual(expect.anything());
});

/** No screen sends these, or only with what a mail holds. */
const unasked = [
  'auth RESET_PASSWORD',
  'billingAddresses QUERY',
  'contacts REQUEST_ADVISOR',
  'customerRequests ADD_HIRE_DETAILS',
  'customerRequests ADD_NO_HIRE_DETAILS',
  'me SEND_DELETION_REQUEST',
  'merchantQuotes POST_ENGAGE_BY_VIEW_CONSUMER_PHONE_NUMBER',
  'merchantTags UPDATE',
  'merchants DECLINE_DIRECT_REQUEST',
  'merchants DELETE',
  'merchants GET_MERCHANT_TAGS',
  'merchants GET_VERIFICATION_STATUS',
  'paypal GET_CLIENT',
  'quotes ADD_CLAIM_DETAILS',
  'reviews GET_PUBLIC_REVIEWS',
  'transactions DELETE',
  'transactions PATCH',
  'transactions QUERY',
];

it('leaves out no call that a screen sends', () => {
  // Only domain and name count here, so empty strings can stand for ids. The merchant id does
  // matter: merchant 104 needs at least one tag, one quote and one request view, or the routes
  // made from those records would be missing and show up as unasked. The last two routes are added
  // by hand because no table holds them.
  const routes: ApiRoute[] = [
    ...routesOfUser,
    ...routesOfMerchant(104, ''),
    ...guestRoutes,
    ...calls.map(({ route }) => route),
    { domain: 'customerRequests', name: 'GET', params: { requestId: '' } },
    { domain: 'paypal', name: 'GET' },
  ];
  // Routes that differ only in params or query fall together: the two customerRequests QUERY
  // entries, active and not, become one name.
  const asked = new Set(routes.map(({ domain, name }) => `${domain} ${name}`));
  const known = Object.entries(apiRoutes).flatMap(([domain, names]) =>
    Object.keys(names).map((name) => `${domain} ${name}`),
  );
  // Fails in both directions: when a route is defined that no table sends, and when one listed in
  // unasked is sent after all. The order counts as well, so unasked must follow the default sort,
  // in which capitals precede small letters: "merchantTags UPDATE" comes before "merchants
  // DELETE".
  expect(known.filter((call) => !asked.has(call)).sort()).toEqual(unasked);
});
