import type { Grant, Role, User } from '../data/types/accounts.ts';
import type { Merchant } from '../data/types/merchants.ts';
import { isPast } from '../state/currentTime.ts';
import type { Call } from './Area.ts';
import { Refusal } from './Refusal.ts';

export type Caller = { user: User; grant: Grant };

/** Who sent the call, if its token is good. */
export function findCaller(call: Call): Caller | undefined {
  const { state } = call.var;
  const token = /^Bearer (\S+)$/.exec(call.req.header('Authorization') ?? '')?.[1];
  const grant = state.grants.find(({ accessToken }) => accessToken === token);
  if (grant === undefined || grant.revoked || isPast(state, grant.accessExpiresAt)) return undefined;
  const user = state.users.find(({ id, canceled }) => id === grant.userId && !canceled);
  return user && { user, grant };
}

/** The caller, who must have the role if one is named. */
export function requireCaller(call: Call, role?: Role): Caller {
  const caller = findCaller(call);
  if (caller === undefined) throw new Refusal(401, 'The access token is missing, unknown, expired or revoked');
  if (role !== undefined && !caller.user.roles.includes(role)) throw new Refusal(403, `This is for the role ${role}`);
  return caller;
}

/** The caller as a merchant. */
export function requireMerchant(call: Call): Caller & { merchant: Merchant } {
  const caller = requireCaller(call, 'MERCHANT');
  const merchant = call.var.state.merchants.find(({ userId }) => userId === caller.user.id);
  if (merchant === undefined) throw new Refusal(403, 'The caller has no merchant profile');
  return { ...caller, merchant };
}

/** Only the older of the app's two clients tells its version. */
export const isOlderClient = (call: Call): boolean => call.req.header('X-Tarvelino-Application-Version') !== undefined;
