/*
 * Drives the request endpoints over HTTP, from posting a ticket to the quote, the payment, the
 * hiring and the call for a review. One sandbox serves the whole run, so customers and requests
 * made by an early test are still there for a later one. Calls go through send with the name of an
 * account or with none, and some checks look straight into sandbox.state for what no answer shows.
 * The ticket helper builds a complete body, of which a test replaces just the parts it is about.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Sandbox, startSandbox } from '../../server.ts';
import { sendCall } from '../../testing/sendCall.ts';

let sandbox: Sandbox;
before(async () => {
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
});
after(() => sandbox.stop());

const send = (call: string, account?: string, body?: unknown) => sendCall(sandbox.origin, call, account, { body });

/** A plumber is wanted, as the newer client posts it. */
const ticket = (email: string, changes: object = {}) => ({
  customer: { email, phone: '347 000 1122', name: 'Anna', surname: 'Conti Neri' },
  geography: {
    addressType: 'street_address',
    fullAddress: 'Via Solari 19, 20144 Milano MI, Italia',
    latitude: 45.4562,
    longitude: 9.163,
  },
  taxonomy: { tag: { uuid: 'f6e9a107-ef24-11e8-a21b-02286126d5c8' } },
  fields: [{ name: 'concept-50700', question: 'Intervento?', answers: 'Scarico otturato', trackingOnly: false }],
  questions: [
    {
      uuid: 'c4000000-0000-4000-8000-000000050700',
      label: 'Di quale intervento hai bisogno?',
      answers: [{ uuid: 'c5000000-0000-4000-8000-000000050701', value: 'Scarico otturato' }],
    },
  ],
  attachments: { description: null, paths: [] },
  timing: 'Entro una settimana',
  timingValue: 'within-7-days',
  analytics: { adform: {}, intent: 'QUOTE', query: {}, serpSearch: '', source: { type: 'request-maker' } },
  phoneSharingWith: 'ALL_MERCHANTS',
  phoneSharingChannel: 'ONLY_PHONE',
  ...changes,
});

test('the headers of a new request say how the app goes on', async () => {
  const names = [
    'Autologin-Code',
    'Merchants-Selection-Token',
    'PhoneNumber-Verified',
    'PhoneNumber-Verification-Optional',
  ];
  const verified = { customer: { email: 'pia@posta.example', phone: '3470000333' } };
  // The order of the rows matters, because they share one state: the first makes Anna a customer
  // and earns a login code, and the same body sent again finds her there and earns none.
  for (const [body, expected] of [
    [ticket('anna@posta.example'), ['Autologin-Code']],
    // Now that somebody owns the address, it takes more than to know it.
    [ticket('anna@posta.example'), []],
    [ticket('carla@demo.example'), []],
    [ticket('noaltk@posta.example'), []],
    [ticket('token@posta.example'), ['Merchants-Selection-Token']],
    [ticket('optional@posta.example'), ['Autologin-Code', 'PhoneNumber-Verification-Optional']],
    [ticket('', verified), ['Autologin-Code', 'PhoneNumber-Verified']],
  ] as const) {
    const { status, headers } = await send('POST /api/v1/requests', undefined, body);
    assert.equal(status, 200);
    // Filtering keeps the order of names, so the expected lists must follow it, and a header too
    // many fails as surely as a missing one.
    assert.deepEqual(
      names.filter((name) => headers.has(`X-Tarvelino-${name}`)),
      expected,
      body.customer.email,
    );
  }
});

test('a ticket that no form of the app can give is refused', async () => {
  const stranger = 'c4000000-0000-4000-8000-000000000000';
  // A body of the wrong shape gives 400, while a well-formed one that names something unknown or
  // leaves out how the phone number is shared gives 422. A change to undefined overrides the
  // default from ticket.
  for (const [changes, status] of [
    [{ geography: undefined }, 400],
    [{ timingValue: 'soon' }, 400],
    [{ questions: [{ uuid: stranger, label: '', answers: [] }] }, 422],
    [{ attachments: { description: null, paths: ['request_attachment/none.png'] } }, 422],
    [{ selectedMerchants: [stranger] }, 422],
    [{ phoneSharingChannel: undefined }, 422],
    [{ phoneSharingWith: undefined }, 422],
  ] as const) {
    const answer = await send('POST /api/v1/requests', undefined, ticket('eva@posta.example', changes));
    assert.equal(answer.status, status, JSON.stringify(changes));
  }
  // A refused ticket must leave no customer behind, so all these checks have to come before the
  // user is created.
  assert.ok(!sandbox.state.users.some(({ email }) => email === 'eva@posta.example'));
});

test('one path shows a request as its reader needs it', async () => {
  // Carla owns 604 and gets the short summary. It has no phone key here, since the summary leaves
  // that out when no phone is found for the request.
  const own = await send('GET /api/v1/requests/604', 'carla');
  assert.deepEqual(Object.keys(own.json), ['id', 'uuid']);
  // Marco isn't the customer, so the same path gives him the merchant's record, with the tag as a
  // bare id; the aggregate path below gives the tag as an object.
  const { json: newer } = await send('GET /api/v1/requests/642', 'marco');
  assert.equal(newer.seenAt, null);
  assert.equal(newer.taxonomy.tag, 504);
  const { json: older } = await send('GET /api/v1/aggregate/merchant/requests/642', 'marco');
  assert.ok(!('seenAt' in older));
  assert.equal(older.taxonomy.tag.name, 'Caldaia');
});

test('a job goes from the request over the quote to the review', async () => {
  const { json: request } = await send('POST /api/v1/requests', undefined, ticket('carla@demo.example'));
  const path = `/api/v1/requests/${request.uuid}`;
  // A merchant can't see the request while it is new; the control call stands in for the approval
  // that opens it to him.
  assert.equal((await send(`GET ${path}`, 'marco')).status, 404);
  await send(`PATCH /__control/requests/${request.id}`, undefined, { status: 'APPROVED' });

  const before = await send(`GET ${path}`, 'marco');
  // Until the customer answers, the merchant sees the number with its last four digits hidden. The
  // full number appears further down, once the quote is engaged.
  assert.deepEqual([before.json.phone, before.json.formattedPhoneNumber], [null, '347 000 ••••']);
  const body = {
    messages: [{ attachments: [], body: 'Passo domani.', type: 'message' }],
    price: { type: 'PRICE_FIXED', minimum: 80 },
  };
  const { json: quote } = await send(`POST ${path}/quotes`, 'marco', body);
  // The same merchant may quote a request once; the second try is refused with a code of its own.
  const again = await send(`POST ${path}/quotes`, 'marco', body);
  assert.deepEqual([again.status, again.json.code], [422, 9022]);
  assert.equal((await send(`GET ${path}/merchants/self/info`, 'marco')).json.quoteUuid, quote.uuid);

  const [received] = (await send(`GET /api/v1/aggregate/customer/requests/${request.id}`, 'carla')).json.quotes;
  assert.ok(!('merchantFirstAnswerAt' in received), 'the quote itself is no answer yet');

  // This is the live wallet object of the state, so later reads show the changed balance, while
  // credits keeps the amount from before any answer.
  const wallet = sandbox.state.wallets.find(({ userId }) => userId === 4);
  const credits = wallet?.creditsInCents ?? 0;
  // Refusing costs the merchant nothing. Accepting takes 250 cents and the message after it takes
  // no more, so a balance of 1000 would go 1000, 750, 750.
  await send(`POST /api/v1/quotes/${quote.id}/activities`, 'carla', { name: 'REFUSE' });
  assert.equal(wallet?.creditsInCents, credits);
  await send(`POST /api/v1/quotes/${quote.id}/activities`, 'carla', { name: 'ACCEPT' });
  // The body claims to come from 4, the merchant's user, but the message is listed under 1, the
  // user of Carla's token.
  await send(`POST /api/v1/quotes/${quote.id}/messages`, 'carla', { body: 'A che ora?', sender: 4 });
  assert.equal(wallet?.creditsInCents, credits - 250, 'the first answer is paid for, once');
  const { json: engaged } = await send(`GET /api/v1/aggregate/merchant/quotes/${quote.uuid}`, 'marco');
  // Refusal, acceptance and message each leave one message from the customer, which makes three
  // unread ones beside the merchant's own first message.
  assert.deepEqual(
    [engaged._status, engaged.unreadMessages, engaged.request.phone.number],
    ['ENGAGED', 3, '3470001122'],
  );
  assert.deepEqual(
    engaged.messages.map(({ sender }: { sender: number }) => sender),
    [4, 1, 1, 1],
    'the token tells who writes',
  );

  assert.equal((await send(`PATCH /api/v1/quotes/${quote.id}`, 'carla', { hired: true })).status, 204);
  const { json: hired } = await send(`GET /api/v1/aggregate/customer/requests/${request.id}`, 'carla');
  assert.deepEqual([hired.hired, hired.quotes[0].won, hired.quotes[0]._status], [true, 'ME', 'HIRED']);
  assert.equal((await send(`POST /api/v1/quotes/${quote.uuid}/review-requests`, 'marco')).status, 204);
});

test('a quote that can’t be made says why', async () => {
  const body = { messages: [{ attachments: [], body: '…', type: 'message' }], price: { type: 'PRICE_NOT_APPLIABLE' } };
  // Each account and request is a pair from the demo data that runs into a different obstacle, so
  // the code tells the cases apart where the status is the same.
  for (const [account, request, expected] of [
    ['piera', 671, [422, 9080]],
    ['ivo', 673, [422, 9043]],
    ['zeno', 675, [402, 9040]],
    ['marco', 648, [422, 9051]],
  ] as const) {
    const { status, json } = await send(`POST /api/v1/requests/${request}/quotes`, account, body);
    assert.deepEqual([status, json.code], expected, account);
  }
});
