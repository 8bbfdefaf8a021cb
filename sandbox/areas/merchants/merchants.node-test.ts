/*
 * Takes sign-up, profile changes, the identity check and reviews through their HTTP routes on one
 * running sandbox. `send` makes a call under an account's short name, and some tests look into
 * `sandbox.state` directly to pick or compare entities. The state is filled anew before each test,
 * so no test builds on another, though the steps within one often do.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { createState } from '../../data/createState.ts';
import { type Sandbox, startSandbox } from '../../server.ts';
import { exchangeCode, submitLoginPage } from '../../testing/logIn.ts';
import { sendCall } from '../../testing/sendCall.ts';

let sandbox: Sandbox;
before(async () => {
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
});
after(() => sandbox.stop());
beforeEach(() => {
  // The fields are replaced inside the same object, so whoever holds the state sees the fresh
  // data. The origin is known only once the sandbox has started, because port 0 lets the system
  // choose.
  Object.assign(sandbox.state, createState({ origin: sandbox.origin }));
});

/**
 * Without an account the call is a guest's. The parameter hides the `account` helper below.
 */
const send = (call: string, account?: string, body?: unknown, headers?: Record<string, string>) =>
  sendCall(sandbox.origin, call, account, { body, headers });

/**
 * The address is a parameter because its text can make sign-up refuse the account, as `Via Refused
 * 1` does.
 */
const account = (email: string, fullAddress = 'Via Solari 19, 20144 Milano MI, Italia') => ({
  email,
  name: 'Anna',
  surname: 'Conti',
  password: 'secret',
  marketingConsent: false,
  merchant: {
    name: 'Anna Impianti',
    locality: { fullAddress, latitude: 45.4562, longitude: 9.163 },
    phone: { number: '3470001122' },
    taxonomy: { serviceGroups: [301] },
  },
  analytics: { source: 'mobile-app' },
});

/**
 * A client that isn't an older one gets a 400 without this header.
 */
const signUp = (body: object) =>
  send('POST /api/v1/users', undefined, body, { 'X-Tarvelino-Experiment': 'merchant-onboarding@VARIANT' });

test('a new merchant can log in and finds the open requests of the chosen trades', async () => {
  const { status, headers } = await signUp(account('anna@demo.example'));
  assert.equal(status, 201);
  assert.ok(headers.has('X-Tarvelino-Autologin-Code'));

  const { code } = await submitLoginPage(sandbox.origin, { email: 'anna@demo.example', password: 'secret' });
  assert.equal((await exchangeCode(sandbox.origin, code)).status, 200);
  const [merchant] = (await send('GET /api/v1/users/self/merchants', 'anna')).json;
  // The body names only group 301, which sign-up opens into these four services.
  assert.deepEqual(
    merchant.services.map(({ name }: { name: string }) => name),
    ['Idraulico', 'Caldaie', 'Elettricista', 'Antennista'],
  );
  assert.equal(merchant.verificationProcess.status, 'MISSING_INFO');
  assert.ok((await send('GET /api/v1/users/self/counters', 'anna')).json.merchantRequestsUnread > 0);
});

test('an account that is refused says why, and one that must be confirmed logs nobody in', async () => {
  const refused = await signUp(account('marco@demo.example', 'Via Refused 1'));
  // Both faults come in one answer, the address of the mail first, in the order in which
  // `checkAccount` gathers them.
  assert.deepEqual(refused.json.details, [
    { field: 'email', code: 9002 },
    { field: 'merchant.locality', code: 9021 },
  ]);
  // The start of the address chooses the outcome: `confirm` sends the code by mail and answers
  // 202, `noaltk` creates the account without handing out a code.
  for (const [email, expected] of [
    ['confirm@posta.example', 202],
    ['noaltk@posta.example', 201],
  ] as const) {
    const { status, headers } = await signUp(account(email));
    assert.deepEqual([status, headers.has('X-Tarvelino-Autologin-Code')], [expected, false]);
  }
});

test('tax data and documents move the check of a merchant’s identity on', async () => {
  const change = async (name: string, id: number, body: object) =>
    (await send(`PATCH /api/v1/merchants/${id}`, name, body)).json.verificationProcess.status;
  // Each step starts from the status that the last one left. A description carries no code and
  // moves nothing, `X123` is judged invalid, `D123` is accepted as a new try, and the documents
  // then end the waiting.
  assert.equal(await change('piera', 105, { description: 'Pulizie a Monza' }), 'MISSING_INFO');
  assert.equal(await change('piera', 105, { activityType: 'PERSONAL', vatCode: 'X123' }), 'INVALID_DATA');
  assert.equal(await change('piera', 105, { activityType: 'PERSONAL', vatCode: 'D123' }), 'WAITING_FOR_INFO');
  const documents = { verificationDocuments: ['merchant_identitydocument/marco-carta-identita.pdf'] };
  assert.equal(await change('piera', 105, documents), 'PENDING');

  // The app's form sends all data again with every change.
  const { name, vatCode } = sandbox.state.merchants.find(({ id }) => id === 104) ?? {};
  // Name and VAT code are the stored ones, so nothing that matters to the check has changed, and
  // `activityYears` isn't part of it.
  assert.equal(await change('marco', 104, { activityYears: 15, name, vatCode }), 'VERIFIED');
  assert.equal(await change('marco', 104, { name: 'Rinaldi Srl', vatCode }), 'PENDING');
});

test('a refused change of the profile leaves all as it was', async () => {
  // A copy is needed: the profile is changed in place, and a mere reference would be compared with
  // itself.
  const merchant = structuredClone(sandbox.state.merchants.find(({ id }) => id === 104));
  // Each body pairs a harmless new name with one refused part. If the name were written before the
  // checks, the comparison at the end would show it.
  for (const [body, field] of [
    [{ name: 'Altro', links: { website: 'http://refused.example' } }, 'links'],
    [{ name: 'Altro', phone: { number: '3470000444' } }, 'phone'],
    [{ name: 'Altro', taxonomy: { services: [401, 1] } }, 'taxonomy'],
  ] as const) {
    const { status, json } = await send('PATCH /api/v1/merchants/104', 'marco', body);
    assert.deepEqual([status, json.details[0].field], [422, field]);
  }
  assert.deepEqual(
    sandbox.state.merchants.find(({ id }) => id === 104),
    merchant,
  );
});

test('a known service keeps its tags when another one joins it', async () => {
  // 416 is sent twice and must appear once.
  const { json } = await send('PATCH /api/v1/merchants/105', 'piera', { taxonomy: { services: [412, 416, 416] } });
  assert.deepEqual(
    json.services.map(({ id }: { id: number }) => id),
    [412, 416],
  );
  const path = '/api/v1/merchants/105/tag-preferences';
  assert.equal((await send(`DELETE ${path}/502`, 'piera')).status, 204);
  assert.equal((await send(`DELETE ${path}/522`, 'piera')).json.code, 9081);
  assert.equal((await send('DELETE /api/v1/merchants/108/tag-preferences/511', 'ivo')).json.code, 9043);
});

test('only its customer reviews a quote, once and honestly', async () => {
  const { state } = sandbox;
  const quote = state.quotes.find(({ id, merchantId }) => merchantId === 104 && id < 1100 && id !== 1010);
  const carla = { email: 'carla@demo.example', name: 'Carla', surname: 'Bianchi' };
  const review = { comment: 'Ottimo!', rating: 5, quote: quote?.id, user: carla };
  // `changes` is spread last, so it overrides parts of the valid review.
  const post = (name: string | undefined, changes: object = {}) =>
    send('POST /api/v1/merchants/104/reviews', name, { ...review, ...changes });

  // A guest is turned away because the review names a quote; without one a guest may write.
  assert.equal((await post(undefined)).status, 401);
  assert.equal((await post('bice')).status, 403);
  assert.equal((await post('carla', { comment: 'a fraud' })).json.details[0].code, 9060);
  // Marco owns this merchant, so he fails as his own reviewer before anybody asks whose quote it
  // is, hence a 422 and not bice's 403.
  assert.equal((await post('marco')).json.details[0].code, 9061);
  // The refused attempts above must have left no review, or this one would meet the 409 that the
  // next call gets.
  const { status, json } = await post('carla');
  assert.equal(status, 201);
  assert.equal((await post('carla')).status, 409);

  const written = await send(`GET /api/v1/aggregate/global/merchants/104/reviews/${json.id}`, 'carla');
  // The author is carla's own account, and the quote is what makes the review verified.
  assert.deepEqual([written.json.author.id, written.json.quote, written.json.verified], [1, quote?.id, true]);
});
