import type { CreditPack, Wallet } from '../data/types/payments.ts';
import type { State } from '../data/types/state.ts';
import { currentInstant } from './currentTime.ts';

/** Books a pack that was paid for; a debt ends with the first payment that covers it. */
export function addCredits(state: State, wallet: Wallet, { name, creditsInCents }: CreditPack): void {
  wallet.creditsInCents += creditsInCents;
  wallet.hasPaid = true;
  if (wallet.creditsInCents >= 0) wallet.insolvent = false;
  state.balanceEntries.push({
    uuid: crypto.randomUUID(),
    userId: wallet.userId,
    createdAt: currentInstant(state),
    creditAmountInCents: creditsInCents,
    details: name,
    isFlat: false,
    link: null,
    reason: 'PURCHASE',
  });
}
