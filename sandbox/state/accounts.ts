import type { User } from '../data/types/accounts.ts';
import type { State } from '../data/types/state.ts';
import { secondsFromNow } from './currentTime.ts';

/** The account that an address belongs to, however it is written. */
export const findUserByEmail = (state: State, email: string): User | undefined =>
  state.users.find((user) => !user.canceled && user.email === email.trim().toLowerCase());

/** A code that logs the user in once, without a password. */
export function createAutologinCode(state: State, userId: number): string {
  const code = crypto.randomUUID();
  state.autologinCodes.push({ code, userId, used: false, expiresAt: secondsFromNow(state, 24 * 3600) });
  return code;
}

export function revokeGrants(state: State, userId: number): void {
  for (const grant of state.grants) if (grant.userId === userId) grant.revoked = true;
}
