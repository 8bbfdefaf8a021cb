/*
 * Finds the wallet of the calling merchant by user id, or refuses the call with 404.
 */
import type { User } from '../../data/types/accounts.ts';
import type { Wallet } from '../../data/types/payments.ts';
import type { Call } from '../../http/Area.ts';
import { requireMerchant } from '../../http/callers.ts';
import { Refusal } from '../../http/Refusal.ts';

/** The caller's credits: only merchants have any. */
export function requireWallet(call: Call): { user: User; wallet: Wallet } {
  const { user } = requireMerchant(call);
  // This is the state's own object, so changes that routes make to it last beyond the call.
  const wallet = call.var.state.wallets.find(({ userId }) => userId === user.id);
  if (wallet === undefined) throw new Refusal(404, 'The merchant has no wallet');
  return { user, wallet };
}
