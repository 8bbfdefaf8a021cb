import type { Merchant } from '../../data/types/merchants.ts';
import type { Call } from '../../http/Area.ts';
import { requireMerchant } from '../../http/callers.ts';
import { Refusal } from '../../http/Refusal.ts';
import { requireByIdentifier } from '../../http/requireByIdentifier.ts';

/** The merchant that the path names, if it is the caller's own profile. */
export function requireOwnProfile(call: Call): Merchant {
  const { merchant } = requireMerchant(call);
  if (requireByIdentifier(call.var.state.merchants, call.req.param('merchant')) !== merchant) {
    throw new Refusal(403, 'The profile is somebody else’s');
  }
  return merchant;
}
