/*
 * Links one PayPal account to a merchant, shows it and unlinks it. Every route passes through
 * requireWallet first, which supplies the user whose entry in the state's payPalAccounts is meant.
 * The wallet's autorecharge setting decides whether that entry may be removed.
 */
import { Hono } from 'hono';
import type { PayPalAccount } from '../../data/types/payments.ts';
import type { Area, Call } from '../../http/Area.ts';
import { answerNothing } from '../../http/answers.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { readBody } from '../../http/readBody.ts';
import { record, text } from '../../http/readers.ts';
import { currentInstant } from '../../state/currentTime.ts';
import { requireWallet } from './access.ts';

/** The PayPal account that a merchant pays from. */
export const payPal: Area = new Hono();

const path = '/api/v1/users/self/paypal';

/**
 * Leaves the userId, which ties the entry to its owner, out of the answer.
 */
const accountRecord = ({ createdAt, email }: PayPalAccount) => ({ createdAt, email });

function requireAccount(call: Call) {
  const { user, wallet } = requireWallet(call);
  const account = call.var.state.payPalAccounts.find(({ userId }) => userId === user.id);
  if (account === undefined) throw new Refusal(404, 'No account is linked');
  return { account, wallet };
}

payPal.get(path, (call) => call.json(accountRecord(requireAccount(call).account)));

payPal.post(path, async (call) => {
  const { user } = requireWallet(call);
  const { state } = call.var;
  // The nonce has to be in the body, but its value isn't used: the linked account takes the user's
  // own email.
  await readBody(call, record({ nonce: text }));
  const account = { userId: user.id, email: user.email, createdAt: currentInstant(state) };
  // Filtering out the user's older entry first keeps at most one account per user, so linking
  // again replaces it and renews createdAt.
  state.payPalAccounts = [...state.payPalAccounts.filter(({ userId }) => userId !== user.id), account];
  return call.json(accountRecord(account), 201);
});

payPal.delete(path, (call) => {
  const { account, wallet } = requireAccount(call);
  // Autorecharge must first be switched off or moved to a card, or it would be left without an
  // account to charge.
  if (wallet.autorecharge.paymentMethod === 'PAYPAL') {
    throw new Refusal(422, 'The account is still needed', errorCodes.logicalConstraintViolation);
  }
  call.var.state.payPalAccounts = call.var.state.payPalAccounts.filter((other) => other !== account);
  return answerNothing(call);
});
