import { grantTokens } from '@sandbox/areas/authorization/tokens';
import { createState } from '@sandbox/data/createState';
import { createApp } from '@sandbox/http/createApp';
import { httpFake } from '@/device/http/fake';
import { storeTokens } from '@/services/session/tokenStore';
import { createStore } from '../../model/createStore';
import type { ApiAction } from '../ApiAction';

/** A store whose calls are answered by the sandbox, for the owner of a demo account. */
const logIn = async (email: string) => {
  const state = createState();
  const user = state.users.find((account) => account.email === email);
  if (!user) throw new Error(`There is no account ${email}.`);
  const session = { impersonated: false, nonce: '', socialProvider: null };
  await storeTokens(grantTokens(state, user, 'tarvelino-frontend', session));

  const sandbox = createApp(state, []);
  httpFake.answer = async ({ body, headers, method, url }) => {
    const answer = await sandbox.request(url, { body: body as string | undefined, headers, method });
    return { body: await answer.text(), status: answer.status };
  };
  return createStore({
    appName: 'Test',
    initialState: { config: { i18n: { country: 'IT' } }, entities: { me: { roles: user.roles } } },
  });
};

type Case = ApiAction['API'] & { email: string };

const customer = 'carla@demo.example';
const merchant = 'marco@demo.example';
const newcomer = 'piera@demo.example';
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
const company = { activityType: 'PERSONAL', activityYears: null, name: 'Rinaldi', vatCode: '07643520567' };
const picture = { mimeType: 'image/png', name: 'tubo.png', size: 5, content: 'aGVsbG8=' };

it.each<Case>([
  { email: customer, route: { domain: 'configs', name: 'GET_CONFIG' }, auth: false },
  { email: customer, route: { domain: 'presence', name: 'GET', query: { userUuids: 'one,two' } }, auth: false },
  { email: customer, route: { domain: 'settings', name: 'GET_SETTINGS_NOTIFICATIONS' } },
  { email: merchant, route: { domain: 'settings', name: 'GET_SETTINGS_NOTIFICATIONS' } },
  {
    email: customer,
    route: { domain: 'settings', name: 'UPDATE_SETTINGS_NOTIFICATIONS' },
    body: { global: { marketing: true } },
  },
  {
    email: merchant,
    route: { domain: 'uploads', name: 'CREATE' },
    body: { ...picture, destination: { category: 'message' } },
  },
  { email: customer, route: { domain: 'counters', name: 'QUERY' } },
  { email: customer, route: { domain: 'me', name: 'GET' } },
  { email: merchant, route: { domain: 'me', name: 'GET' } },
  { email: customer, route: { domain: 'customerPhones', name: 'GET_PHONES', query: { 'page[limit]': 0 } } },
  {
    email: customer,
    route: { domain: 'reviews', name: 'CREATE', params: { merchantId: '141' } },
    body: { rating: 4, comment: 'Bravi!', user: { id: '1', email: customer, name: 'Carla', surname: 'Bianchi' } },
  },
  {
    email: merchant,
    route: { domain: 'reviews', name: 'REPLY', params: { merchantId: '104', reviewId: '801' } },
    body: { body: ' Grazie! ' },
  },
  { email: merchant, route: { domain: 'merchants', name: 'UPDATE', params: { merchantId: '104' } }, body: company },
  { email: merchant, route: { domain: 'cards', name: 'CREATE' }, body: { primary: true, token: 'pm_card_4242_0931' } },
  { email: merchant, route: { domain: 'cards', name: 'CREATE_CARD_SECRET' } },
  { email: merchant, route: { domain: 'paypal', name: 'GET' } },
  { email: newcomer, route: { domain: 'merchantPhones', name: 'GET_PHONE' } },
  { email: customer, route: { domain: 'me', name: 'CREATE' }, body: account, auth: false },
  { email: merchant, route: { domain: 'paypal', name: 'LINK' }, body: { nonce: 'once' } },
  { email: customer, route: { domain: 'validate', name: 'EMAIL' }, body: { emailAddress: customer }, auth: false },
  { email: customer, route: { domain: 'validate', name: 'PHONE' }, body: { phoneNumber: '3471234567' }, auth: false },
  {
    email: customer,
    route: { domain: 'geocoder', name: 'AUTOCOMPLETE_GEOCODE', query: { lang: 'it-IT', q: 'via torino' } },
    auth: false,
  },
  {
    email: customer,
    route: { domain: 'geocoder', name: 'REVERSE_GEOCODE', query: { lang: 'it-IT', lat: 45.46, lon: 9.19 } },
    auth: false,
  },
  { email: customer, route: { domain: 'suggestions', name: 'SERVICES', query: { q: 'idra' } }, auth: false },
  { email: customer, route: { domain: 'suggestions', name: 'TAGS', query: { q: 'idra' } }, auth: false },
  { email: customer, route: { domain: 'tags', name: 'GET', params: { tagUuid: 507 } }, auth: false },
  { email: customer, route: { domain: 'tags', name: 'QUERY', query: { service: 401 } }, auth: false },
  { email: customer, route: { domain: 'taxonomy', name: 'QUERY' }, auth: false },
  {
    email: merchant,
    route: { domain: 'merchantRequests', name: 'GET_MAKE_A_QUOTE_INFO', params: { requestUuid: 641 } },
  },
  {
    email: merchant,
    route: { domain: 'merchantRequests', name: 'UPDATE', params: { requestUuid: 641 } },
    body: { seenAt: '2027-03-10T09:00:00+01:00' },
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
])('$email understands $route.domain $route.name', async ({ email, ...API }) => {
  const store = await logIn(email);
  expect(await store.dispatch({ API })).toMatchObject({ ok: true, payload: expect.anything() });
});

/** Calls of which the app reads only that they went well. */
it.each<Case>([
  { email: merchant, route: { domain: 'me', name: 'TRIGGER_AUTORECHARGE' } },
  { email: merchant, route: { domain: 'me', name: 'UPDATE_AUTORECHARGE' }, body: { autorecharge: null } },
  {
    email: merchant,
    route: { domain: 'cards', name: 'UPDATE', params: { cardId: 'card-2' } },
    body: { primary: true },
  },
  { email: merchant, route: { domain: 'cards', name: 'DELETE', params: { cardId: 'card-2' } } },
  { email: merchant, route: { domain: 'paypal', name: 'UNLINK' } },
  {
    email: merchant,
    route: { domain: 'merchants', name: 'ASK_FOR_REVIEW', params: { merchantId: '104' } },
    body: { emails: [customer] },
  },
  { email: customer, route: { domain: 'reviews', name: 'CHECK_AVAILABILITY', params: { merchantId: '104' } } },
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
    email: newcomer,
    route: { domain: 'merchantPhones', name: 'CREATE_VERIFICATION_CODE', params: { phoneNumber: '3475556677' } },
  },
  {
    email: newcomer,
    route: { domain: 'merchantPhones', name: 'VERIFY_PHONE', params: { phoneNumber: '3475556677' } },
    body: { verificationCode: '1234' },
  },
  {
    email: customer,
    route: { domain: 'geocoder', name: 'REVERSE_GEOCODE_TRACK' },
    body: { requestId: 'request' },
    auth: false,
  },
])('$email may call $route.domain $route.name', async ({ email, ...API }) => {
  const store = await logIn(email);
  expect(await store.dispatch({ API })).toMatchObject({ ok: true });
});

const { merchants, preferences, quotes, requestViews, tags, users } = createState();

it.each(
  merchants.map(({ id, userId, uuid }) => ({
    email: users.find((user) => user.id === userId)?.email ?? '',
    merchantId: String(id),
    merchantUuid: uuid,
    tagUuid: tags.find((tag) => tag.id === preferences.find(({ merchantId }) => merchantId === id)?.tagId)?.uuid ?? '',
  })),
)('$email understands all that belongs to a merchant', async ({ email, merchantId, merchantUuid, tagUuid }) => {
  const store = await logIn(email);
  const routes: ApiAction['API']['route'][] = [
    { domain: 'me', name: 'GET' },
    { domain: 'merchants', name: 'GET', params: { merchantUuid } },
    { domain: 'merchantTags', name: 'QUERY', params: { merchantUuid } },
    { domain: 'merchantTags', name: 'GET', params: { merchantUuid, tagUuid } },
    { domain: 'reviews', name: 'GET_REVIEWS', params: { merchantId }, query: { 'page[limit]': 0, 'page[offset]': 0 } },
    { domain: 'cards', name: 'QUERY' },
    { domain: 'creditPacks', name: 'QUERY' },
    ...quotes
      .filter((quote) => String(quote.merchantId) === merchantId)
      .map(({ uuid }) => ({ domain: 'merchantQuotes', name: 'GET', params: { quoteUuid: uuid } }) as const),
    ...requestViews
      .filter((view) => String(view.merchantId) === merchantId)
      .map(
        ({ requestId }) => ({ domain: 'merchantRequests', name: 'GET', params: { requestUuid: requestId } }) as const,
      ),
  ];
  for (const route of routes) {
    const { ok, payload } = await store.dispatch({ API: { route } });
    expect([route.domain, route.name, ok, payload]).toEqual([route.domain, route.name, true, expect.anything()]);
  }
});
