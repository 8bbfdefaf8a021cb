/*
 * Drives the payment routes over HTTP against one sandbox that all the tests share. What a test
 * changes stays in place for the next, so the order of the calls matters. The tests cover repeated
 * purchases, the rank of cards, and a top-up that first fails and then succeeds.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Sandbox, startSandbox } from '../../server.ts';
import { sendCall } from '../../testing/sendCall.ts';

let sandbox: Sandbox;
before(async () => {
  // Port 0 lets the system pick a free port; the calls then read the address from sandbox.origin.
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
});
after(() => sandbox.stop());

const self = '/api/v1/users/self';
const send = (call: string, account: string, body?: unknown) => sendCall(sandbox.origin, call, account, { body });

test('a purchase counts once, however often the app registers it', async () => {
  const purchase = (purchaseToken: string, productTemplateUid = 'pack-10') => ({
    paymentSystem: 'GOOGLE_PLAY_IAP',
    googlePlayStore: { purchaseToken },
    productTemplateUid,
  });
  // The rows run one after another on the same state. The refused autorecharge pack comes before
  // the good purchase with the same token, which shows that a refusal registers nothing; the last
  // row reuses the token from another account.
  for (const [account, body, status] of [
    ['ivo', purchase('402-unpaid'), 402],
    ['ivo', purchase('500-broken'), 500],
    ['ivo', purchase('token', 'autorecharge-20'), 422],
    ['ivo', purchase('token'), 204],
    ['ivo', purchase('token'), 204],
    ['zeno', purchase('token'), 403],
  ] as const) {
    assert.equal((await send(`POST ${self}/transactions`, account, body)).status, status);
  }
  const { credits, creditsInCents, insolvent } = (await send(`GET ${self}/wallet`, 'ivo')).json;
  // The 650 cents are shown as 6 whole credits.
  assert.deepEqual([credits, creditsInCents, insolvent], [6, 650, false]);
  const [entry, ...others] = (await send(`GET ${self}/wallet/balance-entries`, 'ivo')).json;
  // Two accepted calls leave a single entry of 10 credits, so the repeat added nothing.
  assert.deepEqual([entry.reason, entry.creditAmount, 'link' in entry, others], ['PURCHASE', 10, false, []]);
});

test('exactly one card is charged, and no card is kept twice', async () => {
  const cards = async () =>
    (await send(`GET ${self}/cards`, 'marco')).json.map(
      ({ last4Digits, primary }: { last4Digits: string; primary: boolean }) => last4Digits + (primary ? '*' : ''),
    );
  // The digits after 4444 are month and year: 0931 is read as month 9 of 2031.
  const add = (primary: boolean) => send(`POST ${self}/cards`, 'marco', { primary, token: 'pm_card_4444_0931' });
  const { expiringMonth, expiringYear, id } = (await add(true)).json;
  assert.deepEqual([expiringMonth, expiringYear], ['9', '2031']);
  assert.deepEqual(await cards(), ['4242', '5100', '4444*']);
  // The same card again takes the place of the first, and its rank.
  await add(false);
  // The star stays although this call sent primary as false, since the replaced card had it.
  assert.deepEqual(await cards(), ['4242', '5100', '4444*']);
  // The record that took the place of the first has an id of its own, so the old one is gone.
  assert.equal((await send(`DELETE ${self}/cards/${id}`, 'marco')).status, 404);
});

test('a failed payment leaves the debt, a good one ends it', async () => {
  const trigger = () => send(`POST ${self}/autorecharge-actions/trigger`, 'ivo');
  // Sets the debt directly, so the sums below don't depend on what the first test left in the
  // wallet.
  sandbox.state.wallets = sandbox.state.wallets.map((wallet) =>
    wallet.userId === 8 ? { ...wallet, creditsInCents: -350, insolvent: true } : wallet,
  );
  assert.equal((await trigger()).status, 402);
  assert.equal((await send(`GET ${self}/wallet`, 'ivo')).json.insolvent, true);
  await send(`POST ${self}/paypal`, 'ivo', { nonce: 'once' });
  await send(`PATCH ${self}/wallet`, 'ivo', { autorecharge: { paymentMethod: 'PAYPAL' } });
  assert.equal((await trigger()).status, 204);
  const { creditsInCents, insolvent } = (await send(`GET ${self}/wallet`, 'ivo')).json;
  // The top-up adds 2000 cents: from -350 to 1650.
  assert.deepEqual([creditsInCents, insolvent], [1650, false]);
});
