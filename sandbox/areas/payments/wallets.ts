/*
 * Shows a merchant's wallet and its balance entries, and manages the automatic top-up. The patch
 * route stores a pack and a payment method in the wallet's autorecharge, and the trigger route
 * later reads them to add credits. Both ask canPayWith whether the method has something to charge,
 * because cards and PayPal accounts are kept in lists outside the wallet.
 */
import { Hono } from 'hono';
import type { BalanceEntry, Card, PaymentMethod } from '../../data/types/payments.ts';
import type { State } from '../../data/types/state.ts';
import type { Area } from '../../http/Area.ts';
import { answerNothing, pageOf } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { nullable, oneOf, record } from '../../http/readers.ts';
import { addCredits } from '../../state/addCredits.ts';
import { currentTime } from '../../state/currentTime.ts';
import { walletRecord } from '../../views/walletRecord.ts';
import { requireWallet } from './access.ts';

/** A merchant's credits, what moved them, and how they are topped up by themselves. */
export const wallets: Area = new Hono();

const path = '/api/v1/users/self/wallet';

wallets.get(path, (call) => call.json(walletRecord(call.var.state, requireWallet(call).wallet)));

const cardToCharge = (state: State, owner: number): Card | undefined =>
  state.cards.find(({ userId, primary }) => userId === owner && primary);

/**
 * STRIPE needs a primary card, since another card alone is never charged; any other method needs a
 * linked PayPal account. Whether the card is still good isn't asked here but in isGood, when the
 * top-up is triggered.
 */
const canPayWith = (state: State, owner: number, method: PaymentMethod): boolean =>
  method === 'STRIPE'
    ? cardToCharge(state, owner) !== undefined
    : state.payPalAccounts.some(({ userId }) => userId === owner);

wallets.patch(path, async (call) => {
  const { wallet } = requireWallet(call);
  const { state } = call.var;
  const { autorecharge } = await readBody(
    call,
    record({ autorecharge: nullable(record({ paymentMethod: oneOf('PAYPAL', 'STRIPE') })) }),
  );
  if (autorecharge === null) {
    // A null switches the top-up off. The spread keeps canActivate, without which the merchant
    // couldn't switch it on again.
    wallet.autorecharge = { ...wallet.autorecharge, active: false, packId: null, paymentMethod: null };
    return answerNothing(call);
  }
  const { paymentMethod } = autorecharge;
  // The client picks only the method; the pack is the first one marked for autorecharge.
  const pack = state.creditPacks.find((candidate) => candidate.autorecharge);
  if (!wallet.autorecharge.canActivate || !pack || !canPayWith(state, wallet.userId, paymentMethod)) {
    throw new Refusal(422, 'Nothing can be charged this way', errorCodes.logicalConstraintViolation);
  }
  wallet.autorecharge = { canActivate: true, active: true, packId: pack.id, paymentMethod };
  return answerNothing(call);
});

/** A card is good until its month ends; one that ends in 0002 is refused by its bank. */
function isGood(state: State, { last4Digits, expiringMonth, expiringYear }: Card): boolean {
  // Months count from 0 in a Date, so the number of the expiry month means the first day of the
  // next one: 9 and 2031 give 1 October 2031, and 12 rolls over into January of the following
  // year.
  const end = new Date(Number(expiringYear), Number(expiringMonth));
  return last4Digits !== '0002' && currentTime(state) < end;
}

wallets.post('/api/v1/users/self/autorecharge-actions/trigger', (call) => {
  const { wallet } = requireWallet(call);
  const { state } = call.var;
  const { packId, paymentMethod } = wallet.autorecharge;
  // A packId of null fits no pack, so a wallet without autorecharge is refused just below.
  const pack = state.creditPacks.find(({ id }) => id === packId);
  if (pack === undefined || paymentMethod === null) {
    throw new Refusal(422, 'The wallet isn’t topped up by itself', errorCodes.logicalConstraintViolation);
  }
  // Stays undefined for PayPal, which makes the check of the expiry below apply to cards only.
  const card = paymentMethod === 'STRIPE' ? cardToCharge(state, wallet.userId) : undefined;
  if (!canPayWith(state, wallet.userId, paymentMethod) || (card !== undefined && !isGood(state, card))) {
    throw new Refusal(402, 'The payment is refused', errorCodes.autorechargeFailed);
  }
  // Reached only when the payment would go through; a refusal above leaves both the balance and
  // the insolvent mark untouched.
  addCredits(state, wallet, pack);
  wallet.insolvent = false;
  return answerNothing(call);
});

/**
 * Cents are cut towards zero, so 650 gives 6 and -350 gives -3, where rounding down would give -4.
 * A null amount stays null instead of turning into 0.
 */
const balanceEntryRecord = ({ userId: _, creditAmountInCents, link, ...entry }: BalanceEntry) => ({
  ...entry,
  creditAmount: creditAmountInCents === null ? null : Math.trunc(creditAmountInCents / 100),
  creditAmountInCents,
  // The app takes a null for a fault here.
  ...(link !== null && { link }),
});

wallets.get(`${path}/balance-entries`, (call) => {
  const { user } = requireWallet(call);
  // The filter makes a new array, so sorting it newest first doesn't reorder the state's own list.
  const own = call.var.state.balanceEntries
    .filter(({ userId }) => userId === user.id)
    .sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt));
  return call.json(pageOf(call, own, 20).map(balanceEntryRecord));
});
