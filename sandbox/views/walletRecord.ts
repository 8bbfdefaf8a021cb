/*
 * Shows a wallet with its balance and the settings for automatic recharging, and defines the
 * rounding from hundredths to credits that the other views import.
 */
import type { Wallet } from '../data/types/payments.ts';
import type { State } from '../data/types/state.ts';
import { hasActiveFlat } from '../state/hasActiveFlat.ts';

/**
 * Rounds down, so 199 hundredths show as 1 credit and never as more than is there.
 */
export const wholeCredits = (creditsInCents: number): number => Math.floor(creditsInCents / 100);

/** A merchant's prepaid credits; members without a value are left out. */
export function walletRecord(state: State, { autorecharge, ...wallet }: Wallet) {
  // Undefined when no pack has that id; credits and price are then missing below.
  const pack = state.creditPacks.find(({ id }) => id === autorecharge.packId);
  // hasActiveFlat gets autorecharge put back, since the destructuring took it out of wallet.
  return {
    credits: wholeCredits(wallet.creditsInCents),
    creditsInCents: wallet.creditsInCents,
    hasActiveFlat: hasActiveFlat(state, { autorecharge, ...wallet }),
    hasPaid: wallet.hasPaid,
    insolvent: wallet.insolvent,
    ...(wallet.flatExpiresAt !== null && { flatExpiresAt: wallet.flatExpiresAt }),
    autorecharge: {
      canActivate: autorecharge.canActivate,
      active: autorecharge.active,
      ...(pack && { credits: wholeCredits(pack.creditsInCents), price: pack.price }),
      ...(autorecharge.paymentMethod !== null && { paymentMethod: autorecharge.paymentMethod }),
    },
  };
}
