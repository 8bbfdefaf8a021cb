/*
 * Lists the credit packs and turns a store purchase into credits. A purchase is read into pack,
 * store and token, checked against the packs on sale, and then looked up among the state's
 * transactions. Only a purchase not found there is stored and credited, which makes it harmless
 * for an app to repeat the call.
 */
import { Hono } from 'hono';
import type { Transaction } from '../../data/types/payments.ts';
import type { Area } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { isOlderClient } from '../../http/callers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { oneOf, type Reader, record, text } from '../../http/readers.ts';
import { requirePlatform } from '../../http/requirePlatform.ts';
import { addCredits } from '../../state/addCredits.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { takeId } from '../../state/takeId.ts';
import { wholeCredits } from '../../views/walletRecord.ts';
import { requireWallet } from './access.ts';

/** Packs of credits, sold in the stores of the phones. */
export const purchases: Area = new Hono();

purchases.get('/api/v1/users/self/credit-packs', (call) => {
  requireWallet(call);
  // Older clients are let through without the platform check.
  if (!isOlderClient(call)) requirePlatform(call);
  return call.json(call.var.state.creditPacks.map((pack) => ({ ...pack, credits: wholeCredits(pack.creditsInCents) })));
});

type Purchase = Pick<Transaction, 'packId' | 'paymentSystem' | 'token'>;

/**
 * The same body is read in two steps: this reader finds the store, and its answer decides which of
 * the next two reads the proof.
 */
const readSystem = record({ paymentSystem: oneOf('APPLE_IAP', 'GOOGLE_PLAY_IAP'), productTemplateUid: text });
const readGoogle = record({ googlePlayStore: record({ purchaseToken: text }) });
const readApple = record({ appleAppStore: record({ receipt: text, transactionId: text }) });

/** Each store proves a purchase in its own way; `token` is what tells one from another. */
const readPurchase: Reader<Purchase> = (value, field) => {
  const { paymentSystem, productTemplateUid: packId } = readSystem(value, field);
  const token =
    paymentSystem === 'APPLE_IAP'
      ? readApple(value, field).appleAppStore.transactionId
      : readGoogle(value, field).googlePlayStore.purchaseToken;
  return { packId, paymentSystem, token };
};

purchases.post('/api/v1/users/self/transactions', async (call) => {
  const { user, wallet } = requireWallet(call);
  const { state } = call.var;
  const { packId, paymentSystem, token } = await readBody(call, readPurchase);
  // The start of a token lets a client ask for a failure: 402-unpaid ends here and 500-broken on
  // the next line, before anything is stored.
  if (token.startsWith('402')) throw new Refusal(402, 'The store knows of no payment', errorCodes.paymentFailed);
  if (token.startsWith('500')) throw new Refusal(500, 'The purchase asks for a failure');

  const pack = state.creditPacks.find(({ id }) => id === packId);
  // A pack has a separate product id for each store; one without an id for the store in question
  // is refused like an unknown pack.
  const productId = paymentSystem === 'APPLE_IAP' ? pack?.appleAppStoreProductId : pack?.googlePlayStoreProductId;
  if (pack === undefined || !productId) {
    throw new Refusal(422, 'The store doesn’t sell this pack', errorCodes.invalidEntity);
  }
  // Token and store together identify a purchase, so equal tokens from two stores count as two
  // purchases.
  const registered = state.transactions.find((other) => other.token === token && other.paymentSystem === paymentSystem);
  // The owner is checked before the repeat is accepted; otherwise another user would get a success
  // for a purchase that brought no credits.
  if (registered !== undefined && registered.userId !== user.id) throw new Refusal(403, 'Somebody else paid for this');
  // The app registers a purchase again when it didn't hear the answer.
  if (registered === undefined) {
    const createdAt = currentInstant(state);
    // The stored transaction is what a repeated call finds. A pack of 10 credits registered twice
    // therefore adds 1000 cents once, and both calls get the same empty answer.
    state.transactions.push({ id: takeId(state), userId: user.id, packId, paymentSystem, token, createdAt });
    addCredits(state, wallet, pack);
  }
  return answerNothing(call);
});
