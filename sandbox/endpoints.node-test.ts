/*
 * Starts one server, sends it the calls in rows one after another, and compares the status of each
 * answer with the one in the row. The rows share that server's state, so a row may rely on what an
 * earlier one changed, and moving it can change its status. A second test reads the route table of
 * a separate app and reports the routes that no row calls. So a new endpoint fails here until it
 * has a row.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { createState } from './data/createState.ts';
import { createApp } from './http/createApp.ts';
import { type Sandbox, startSandbox } from './server.ts';
import { logIn } from './testing/logIn.ts';

const webOrigin = 'http://localhost:3000';
/**
 * Has no value until the before hook has run. The rows are built earlier, while the module loads,
 * so they hold bare paths and send puts the origin in front.
 */
let sandbox: Sandbox;
before(async () => {
  // Port 0 lets the operating system choose a free port, so a run does not collide with a server
  // that is already up. The address is then read from sandbox.origin.
  sandbox = await startSandbox({ port: 0, webOrigins: [webOrigin] });
});
// A listening socket keeps a Node process alive, so the server has to be stopped after the last
// test.
after(() => sandbox.stop());

/**
 * The call is a method, one space and a path with its query. Undefined in the account's place
 * means a call without a login and still lets a body follow, as in the magic-link rows.
 */
type Row = [call: string, status: number, account?: string, body?: unknown];

/**
 * The path names nobody, so the row's account decides whose data is meant: the same GET expects
 * 200 for carla and 401 without an account.
 */
const self = '/api/v1/users/self';
/**
 * Four Base64 characters with one of padding make two bytes, which agrees with the size. The other
 * upload rows change one field each: size 3 expects 400, and the name "fail.txt" expects 500.
 */
const upload = {
  name: 'a.txt',
  size: 2,
  mimeType: 'text/plain',
  content: 'aGk=',
  destination: { category: 'message' },
};

/**
 * For the paths that name a merchant by uuid; others use the id 104. With either, marco is let in
 * where piera gets 403.
 */
const merchant = 'a1000000-0000-4000-8000-000000000104';
/**
 * Sent by reviewers without a login. Both rows share it, so the rating alone separates 201 for 4
 * from 400 for 0.
 */
const guest = { email: 'anna@posta.example', name: 'Anna', surname: 'Conti' };
/**
 * A fixed price needs only its minimum. The row that sends an hourly price with a minimum but no
 * hours expects 400.
 */
const price = { type: 'PRICE_FIXED', minimum: 80 };
/**
 * Marco sends this twice to request 641: the first call expects 200 and the second, otherwise
 * identical, 422. The two rows have to stay in that order.
 */
const quote = { messages: [{ attachments: [], body: 'Buongiorno!', type: 'message' }], price };
/**
 * Serves for creating and for changing a template, and includes fields such as createdAt and
 * lastUsedAt, so the endpoints have to accept a body that carries them. The placeholder is sent as
 * it stands.
 */
const template = {
  attachments: ['message/preventivo.pdf'],
  body: 'Buongiorno {{ customer_name }}!',
  createdAt: '2027-03-10T09:00:00+01:00',
  lastCreatedQuoteId: 1101,
  lastUsedAt: '2027-03-10T09:00:00+01:00',
  price,
  title: 'Saluto',
};

/** Every endpoint as the app calls it; a new one needs its row here. */
const rows: Row[] = [
  ['GET /oauth2/auth', 400],
  ['POST /oauth2/auth', 400],
  ['POST /oauth2/token', 400],
  ['GET /authentication/proxy?error=user_not_found', 200],
  ['GET /autologin/dashboard?altk=code', 302],
  ['GET /authentication/autologin/code', 302],
  ['GET /authentication/reset-password?token=code', 302],
  ['GET /come_funziona_pro', 200],

  [`POST ${self}/sessions`, 204, 'carla'],
  ['POST /api/v1/users/magic-link', 204, undefined, { email: 'carla@demo.example' }],
  ['POST /api/v1/users/magic-link', 404, undefined, { email: 'nobody@demo.example' }],
  ['POST /api/v1/users/forgot-password', 204, undefined, { email: 'rita@demo.example' }],
  ['POST /api/v1/users/forgot-password', 409, undefined, { email: 'rita@demo.example' }],
  ['POST /api/v1/users/forgot-password', 204, undefined, { email: 'nobody@demo.example' }],
  ['POST /api/v1/users/reset-password', 422, undefined, { password: 'new', token: 'old' }],

  [`GET ${self}`, 200, 'carla'],
  [`GET ${self}`, 401],
  ['GET /api/v1/aggregate/global/users/self', 200, 'marco'],
  [`PATCH ${self}`, 200, 'carla', { name: 'Carla', surname: 'Rossi' }],
  [`PATCH ${self}`, 400, 'carla', { firstName: 'Carla' }],
  [`PATCH ${self}`, 403, 'carla', { password: 'new' }],
  [`PATCH ${self}`, 200, 'nino', { password: 'new' }],
  [`POST ${self}/app-feedback`, 204, 'carla', { role: 'CUSTOMER', touchpoint: 'leaveAReview', type: 'POSITIVE' }],
  [`GET ${self}/counters`, 200, 'marco'],
  [`POST ${self}/devices`, 204, 'carla', { vendorId: 'phone', applicationId: 'app' }],
  [`GET ${self}/devices`, 200, 'carla'],
  [`DELETE ${self}/devices/1`, 404, 'carla'],
  ['POST /api/v1/presence/heartbeat', 204, 'marco'],
  ['GET /api/v1/presence?userUuids=a0000000-0000-4000-8000-000000000004', 200],
  ['PATCH /api/v1/users/a0000000-0000-4000-8000-000000000001/whatsapp-consent', 204, 'carla', { consent: true }],
  ['PATCH /api/v1/users/a0000000-0000-4000-8000-000000000001/whatsapp-consent', 403, 'marco', { consent: true }],
  [`GET ${self}/settings/notifications`, 200, 'marco'],
  [`PATCH ${self}/settings/notifications`, 200, 'carla', { global: { marketing: true } }],
  [`PATCH ${self}/settings/notifications`, 400, 'marco', { global: { marketing: true } }],
  [`DELETE ${self}`, 204, 'oscar'],

  ['GET /api/v1/configs/mobile-native', 200],
  ['GET /bucket/experiments.json', 200],

  ['GET /api/v1/tags/507', 200],
  ['GET /api/v1/tags/1', 404],
  ['GET /api/v1/tags?service=401', 200],
  ['GET /api/v1/tags', 400],
  [`GET /api/v1/recommendations/tags?filter[tagUuids]=&page[limit]=10`, 200, 'marco'],
  ['GET /api/v1/recommendations/tags', 403, 'carla'],
  ['GET /api/v1/search/tags?q=', 200],
  ['GET /api/v1/search/services?q=idra&page[limit]=5', 200],
  [`GET /api/v1/services?merchant=${merchant}`, 200],
  ['GET /api/v1/subscription-categories/201/service-groups/301/services', 200],
  ['GET /api/v1/subscription-categories/202/service-groups/301/services', 404],
  ['GET /api/v1/service-recommendations?selectedServices=401,402', 200],
  ['GET /api/v1/service-recommendations?selectedServices=1', 404],
  ['GET /api/v1/aggregate/merchant/subscription-taxonomy-tree', 200],
  ['GET /api/v1/merchant-potential?lat=45.4&lng=9.1&serviceId=401', 200],
  ['GET /api/v1/merchant-potential?lat=45.4&lng=9.1&serviceId=402', 404],
  ['GET /api/tags-manager/api/v1/form-definition/507?intent=QUOTE', 200],
  ['GET /api/tags-manager/api/v1/form-definition/522?intent=QUOTE', 404],

  ['POST /api/v1/requests', 400, undefined, {}],
  ['GET /api/v1/subscribed-emails/carla@demo.example', 204],
  ['GET /api/v1/subscribed-emails/nobody@demo.example', 404],
  ['GET /api/v1/requests/601', 200, 'carla'],
  ['GET /api/v1/requests/641', 200, 'marco'],
  ['GET /api/v1/requests/641', 403, 'carla'],
  ['GET /api/v1/requests/671', 404, 'marco'],
  ['PATCH /api/v1/requests/641', 200, 'marco', { seenAt: '2027-03-10T09:00:00+01:00' }],
  ['PATCH /api/v1/requests/601', 200, 'carla', { phone: { number: '3470000333' } }],
  ['PATCH /api/v1/requests/601', 422, 'carla', { phone: { number: '3470000444' } }],
  ['PATCH /api/v1/requests/601', 400, 'carla', { hiredFlow: {} }],
  ['DELETE /api/v1/requests/604', 204, 'carla', { message: 'Ho cambiato idea' }],
  ['GET /api/v1/aggregate/customer/requests?filter[active]=1&page[limit]=10&page[offset]=10', 200, 'carla'],
  ['GET /api/v1/aggregate/customer/requests', 400, 'carla'],
  ['GET /api/v1/aggregate/customer/requests/606', 200, 'carla'],
  ['GET /api/v1/aggregate/customer/requests/606', 404, 'bice'],
  ['GET /api/v1/aggregate/merchant/requests/641', 200, 'marco'],
  ['GET /api/v1/requests/641/customer', 200, 'marco'],
  ['GET /api/v1/requests/641/merchants/self/info', 200, 'marco'],
  ['GET /api/v1/requests/641/make-a-quote-info', 200, 'marco'],
  ['PATCH /api/v1/merchants/self/requests/608', 204, 'marco', { declined: true }],

  ['POST /api/v1/requests/641/quotes', 200, 'marco', quote],
  ['POST /api/v1/requests/641/quotes', 422, 'marco', quote],
  ['POST /api/v1/requests/675/quotes', 402, 'zeno', quote],
  ['POST /api/v1/requests/642/quotes', 400, 'marco', { ...quote, price: { type: 'PRICE_HOURLY', minimum: 30 } }],
  ['GET /api/v1/aggregate/merchant/quotes/1105', 200, 'marco'],
  ['GET /api/v1/aggregate/merchant/quotes/1105', 404, 'ivo'],
  ['POST /api/v1/quotes/1105/review-requests', 204, 'marco'],
  ['POST /api/v1/quotes/1010/review-requests', 409, 'marco'],
  ['POST /api/v1/quotes/1105/ask-refund', 200, 'marco', { reason: 'OTHER' }],
  ['POST /api/v1/quotes/1105/ask-refund', 500, 'marco', { reason: 'OTHER', description: 'fail' }],
  ['GET /api/v1/quotes/1102/consumer-phone-number', 200, 'marco'],
  ['GET /api/v1/quotes/1101/consumer-phone-number', 403, 'marco'],
  ['POST /api/v1/quotes/1001/activities', 204, 'carla', { name: 'CALL_ME' }],
  ['POST /api/v1/quotes/1101/activities', 403, 'marco', { name: 'CALL_ME' }],
  ['PATCH /api/v1/quotes/1012', 204, 'carla', { reviewFlow: { snoozed: true } }],
  ['PATCH /api/v1/quotes/1012', 422, 'carla', { hired: true }],
  ['GET /api/v1/merchants/self/quote-templates?page%5Blimit%5D=10&page%5Boffset%5D=10', 200, 'marco'],
  ['POST /api/v1/merchants/self/quote-templates', 200, 'marco', template],
  ['POST /api/v1/merchants/self/quote-templates', 422, 'ivo', template],
  ['GET /api/v1/merchants/self/quote-templates/b3000000-0000-4000-8000-000000000001', 200, 'marco'],
  ['PATCH /api/v1/merchants/self/quote-templates/b3000000-0000-4000-8000-000000000001', 200, 'marco', template],
  ['DELETE /api/v1/merchants/self/quote-templates/b3000000-0000-4000-8000-000000000001', 204, 'marco'],
  ['GET /api/v1/aggregate/global/quotes/1105/messages', 200, 'marco'],
  ['GET /api/v1/aggregate/global/quotes/1105/messages', 404, 'carla'],
  ['POST /api/v1/quotes/1006/messages', 200, 'carla', { body: 'Grazie!', sender: 4 }],
  ['POST /api/v1/quotes/1006/messages', 400, 'carla', { body: '' }],
  ['POST /api/v1/quotes/1108/messages', 422, 'marco', { body: 'Buongiorno' }],
  [
    'PATCH /api/v1/quotes/1006/messages/b2000000-0000-4000-8000-000000100603',
    204,
    'marco',
    { seenAt: '2027-03-10T09:00:00Z' },
  ],
  ['POST /api/v1/activities', 204, 'marco', { name: 'QUOTE_MERCHANT_VIEWED', context: { subjectId: 1101 } }],
  ['POST /api/v1/activities', 400, 'marco', { name: 'OTHER' }],
  [
    'POST /api/v1/users-feedback',
    204,
    'marco',
    { category: 'MERCHANT_REQUEST_DETAIL_IMPROVE_REQUEST', message: 'Poche foto', subject: 'uuid' },
  ],
  ['POST /api/merchant-dashboard-api', 200, 'marco', { query: '{ merchantInboxCounters { conversations } }' }],

  ['POST /api/v1/users', 400, undefined, {}],
  [`GET ${self}/merchants`, 200, 'marco'],
  ['PATCH /api/v1/merchants/104', 200, 'marco', { activityYears: null }],
  ['PATCH /api/v1/merchants/104', 403, 'piera', { activityYears: 3 }],
  ['PATCH /api/v1/merchants/104', 400, 'marco', { years: 3 }],
  [`GET /api/v1/aggregate/public/merchants/${merchant}`, 200],
  [`GET /api/v1/merchants/${merchant}/tag-preferences`, 200, 'marco'],
  [`GET /api/v1/merchants/${merchant}/tag-preferences`, 403, 'piera'],
  [`GET /api/v1/merchants/${merchant}/tag-preferences/507`, 200, 'marco'],
  [`GET /api/v1/merchants/${merchant}/tag-preferences/502`, 404, 'marco'],
  [`DELETE /api/v1/merchants/${merchant}/tag-preferences/511`, 204, 'marco'],
  ['GET /api/v1/aggregate/global/merchants/104/reviews?page[limit]=20&page[offset]=20', 200, 'marco'],
  ['GET /api/v1/aggregate/global/merchants/104/reviews/801', 200, 'carla'],
  ['GET /api/v1/aggregate/global/merchants/141/reviews/801', 404, 'carla'],
  ['GET /api/v1/merchants/104/reviews/availability', 204],
  ['GET /api/v1/merchants/104/reviews/availability', 403, 'marco'],
  ['POST /api/v1/merchants/104/reviews', 201, undefined, { rating: 4, user: guest }],
  ['POST /api/v1/merchants/104/reviews', 400, undefined, { rating: 0, user: guest }],
  ['POST /api/v1/merchants/104/reviews/801/reply', 200, 'marco', { body: 'Grazie!' }],
  ['POST /api/v1/merchants/104/reviews/801/reply', 409, 'marco', { body: 'Grazie!' }],
  ['POST /api/v1/merchants/104/reviews/actions/survey', 204, 'marco', { emails: ['anna@posta.example'] }],

  [`GET ${self}/wallet`, 200, 'marco'],
  [`GET ${self}/wallet`, 403, 'carla'],
  [`PATCH ${self}/wallet`, 204, 'marco', { autorecharge: { paymentMethod: 'STRIPE' } }],
  [`PATCH ${self}/wallet`, 422, 'zeno', { autorecharge: { paymentMethod: 'STRIPE' } }],
  [`POST ${self}/autorecharge-actions/trigger`, 204, 'marco'],
  [`POST ${self}/autorecharge-actions/trigger`, 402, 'ivo'],
  [`GET ${self}/wallet/balance-entries?page[limit]=20&page[offset]=40&sort=-createdAt`, 200, 'marco'],
  [`GET ${self}/credit-packs`, 200, 'marco'],
  [`POST ${self}/transactions`, 400, 'marco', { paymentSystem: 'GOOGLE_PLAY_IAP', productTemplateUid: 'pack-10' }],
  [`GET ${self}/cards`, 200, 'marco'],
  [`POST ${self}/card-secret`, 200, 'marco'],
  [`POST ${self}/cards`, 201, 'marco', { primary: false, token: 'pm_card_4444_0931' }],
  [`POST ${self}/cards`, 422, 'marco', { primary: false, token: 'pm_declined_0002_0931' }],
  [`PATCH ${self}/cards/card-1`, 204, 'marco', { primary: true }],
  [`PATCH ${self}/cards/card-3`, 404, 'marco', { primary: true }],
  [`DELETE ${self}/cards/card-1`, 422, 'marco'],
  [`DELETE ${self}/cards/card-2`, 204, 'marco'],
  [`GET ${self}/paypal`, 200, 'marco'],
  [`GET ${self}/paypal`, 404, 'zeno'],
  [`POST ${self}/paypal`, 201, 'zeno', { nonce: 'once' }],
  [`DELETE ${self}/paypal`, 204, 'zeno'],

  ['POST /api/v1/validate/email-address', 200, undefined, { emailAddress: 'anna@posta.example' }],
  ['POST /api/v1/validate/phone-number', 200, undefined, { phoneNumber: '347 123 4567' }],
  ['POST /api/v1/validate/tax-code', 200, undefined, { taxCode: 'RNLMRC80A01F205Z' }],
  ['POST /api/v1/validate/vat-code', 200, undefined, { vatCode: '07643520567' }],
  [`GET ${self}/phone-numbers?page[limit]=0&page[offset]=0&sort=-lastUpdatedAt`, 200, 'carla'],
  [`POST ${self}/phone-numbers/+393339876543/verification-codes`, 204, 'carla'],
  [`POST ${self}/phone-numbers/3330000000/verification-codes`, 404, 'carla'],
  [`PATCH ${self}/phone-numbers/333%209876543`, 204, 'carla', { verificationCode: '1234' }],
  ['GET /api/v1/merchants/self/phone-number', 200, 'lello'],
  ['POST /api/v1/merchants/self/phone-numbers/3475556677/verification-codes', 204, 'piera'],
  ['POST /api/v1/merchants/self/phone-numbers/0392345678/verification-codes', 422, 'lello'],
  ['PATCH /api/v1/merchants/self/phone-numbers/3475556677', 422, 'piera', { verificationCode: '4321' }],
  ['PATCH /api/v1/merchants/self/phone-numbers/3475556677', 204, 'piera', { verificationCode: '1234' }],

  ['GET /api/v1/geocoder/autocomplete?lang=it-IT&q=via%20torino&filter[address_component]=', 200],
  ['GET /api/v1/geocoder/autocomplete?lang=it-IT&q=fail', 500],
  ['GET /api/v1/geocoder/autocomplete?q=via%20torino', 400],
  ['GET /api/v1/geocoder/reverse?lang=it-IT&lat=45.46&lon=9.19', 200],
  ['GET /api/v1/geocoder/reverse?lang=it-IT&lat=0&lon=0', 500],
  ['POST /api/v1/geocoder/track/autocomplete', 204, undefined, { requestId: 'a' }],
  ['POST /api/v1/geocoder/track/reverse', 204, undefined, { requestId: 'a' }],
  ['POST /search/1/indexes/*/queries', 403, undefined, { requests: [] }],

  ['POST /api/v1/uploads', 200, 'marco', upload],
  ['POST /api/v1/uploads', 400, 'marco', { ...upload, size: 3 }],
  ['POST /api/v1/uploads', 500, 'marco', { ...upload, name: 'fail.txt' }],
  ['POST /api/v1/uploads/presigned-post', 400, undefined, {}],
  ['POST /store', 403],
  ['PATCH /api/v1/uploads/presigned-post/message/message/unknown/confirm', 404],
  ['GET /assets/m/merchant_profile_image/marco.png', 200],
  ['GET /assets/fe-cdn/assets/images/explore/it/tags/200x200/idraulico@2x.png', 200],
  ['GET /assets/fe-cdn/assets/videos/explore/home.mp4', 404],

  ['POST /collector/com.snowplowanalytics.snowplow/tp2', 200, undefined, { schema: 'payload', data: [{ e: 'ue' }] }],
  ['POST /crash/api/1/envelope/?sentry_key=key', 200, undefined, {}],
  ['GET /api/beamer/counter?userUuid=a', 200],

  ['GET /__control/observations', 200],
  ['DELETE /__control/observations', 204],
  ['POST /__control/faults', 204, undefined, { path: '/nowhere' }],
  ['DELETE /__control/faults', 204],
  ['PATCH /__control/settings', 200, undefined, { minSupportedVersion: '4.0.0' }],
  ['PATCH /__control/experiments/merchant-onboarding', 200, undefined, { group: 'CONTROL' }],
  ['POST /__control/users/1/revoke', 204],
  ['PATCH /__control/requests/602', 204, undefined, { status: 'APPROVED' }],
  ['PATCH /__control/merchants/105', 204, undefined, { phoneVerificationStatus: 'VERIFIED', creditsInCents: 0 }],
  ['POST /__control/quotes/1006/messages', 200, undefined, { from: 'customer', body: 'Buongiorno!' }],
  ['POST /__control/reset', 204, undefined, {}],
];

/**
 * Skips the status, which is the test's to compare.
 */
async function send([call, , account, body]: Row): Promise<Response> {
  // Only the first two parts are kept, so a space inside a path would cut it short; the rows write
  // %20 instead.
  const [method, path] = call.split(' ');
  const headers = new Headers({
    Accept: path?.startsWith('/api') ? 'application/json' : 'text/html',
    'X-Tarvelino-Application-Platform': 'android',
    'X-Tarvelino-Application-Platform-Version': '15',
    'X-Tarvelino-Client-Fingerprint': 'fingerprint',
    'X-Tarvelino-Client-Session-ID': 'session',
  });
  // Logs in anew for each row that names an account, so no token is carried from one row to the
  // next. Without an account the header is left out altogether, which the rows expecting 401 need.
  if (account !== undefined) headers.set('Authorization', `Bearer ${await logIn(sandbox.origin, account)}`);
  // Without a body, JSON.stringify below returns undefined and fetch sends none. That matters for
  // GET, where fetch throws if it is given a body. An empty object still counts as one and goes
  // out as "{}".
  if (body !== undefined) headers.set('Content-Type', 'application/json');
  // Redirects are not followed, or the rows that expect 302 would see the status of the page
  // behind it.
  return fetch(sandbox.origin + path, { method, headers, redirect: 'manual', body: JSON.stringify(body) });
}

test('every endpoint answers', async () => {
  // One call has to finish before the next starts; sending them together would break the rows that
  // build on each other. Zeno's PayPal account is absent (404), then added (201), then removed
  // (204), and piera's code is requested before it is tried. Oscar, who deletes himself, and nino,
  // who changes his password, appear in no other row, so no later login depends on them. The reset
  // stands last, after the rows that need the state.
  for (const row of rows) {
    const answer = await send(row);
    // The answer's text joins the message, so a failure shows what the server said beside the
    // call. The first mismatch throws and ends the loop, so the rows after it are not sent.
    assert.equal(answer.status, row[1], `${row[0]}: ${await answer.text()}`);
  }
});

// Looks at method and path alone: a row that expects an error counts as well as one that expects
// success.
test('no endpoint is missing above', () => {
  // Routes have no query, so "GET /api/v1/tags?service=401" is cut to "GET /api/v1/tags".
  const patterns = rows.map(([call]) => call.replace(/\?.*/, ''));
  const isAsked = ({ method, path }: { method: string; path: string }) => {
    // Turns a route into a regular expression. Parameters that may span slashes, and "*", have to
    // be replaced first, because the second step would take the name off ":key{.+}" and leave the
    // braces behind. An ordinary parameter stops at a slash: "/requests/:id/quotes" becomes
    // "/requests/[^/]+/quotes", which fits "/requests/641/quotes".
    const pattern = path.replace(/:\w+\{\.\+\}|\*/g, '.+').replace(/:\w+/g, '[^/]+');
    // The anchors make the whole call match, so a row for "/api/v1/tags/507" does not count for
    // "/api/v1/tags". With the method in front, a GET row does not count for a PATCH route on the
    // same path.
    return patterns.some((call) => new RegExp(`^${method} ${pattern}$`).test(call));
  };
  // Built only for its route table and never called, so it needs no port and does not depend on
  // what the rows did to the running server.
  const { routes } = createApp(createState(), []);
  // Comparing a list with an empty one makes a failure print the routes that need a row, where a
  // plain true or false would not name them. Routes registered for "ALL" are left out, since no
  // row has that as its method.
  assert.deepEqual(
    routes.filter((route) => route.method !== 'ALL' && !isAsked(route)).map(({ method, path }) => `${method} ${path}`),
    [],
  );
});
