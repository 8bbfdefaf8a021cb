import type { Wallet } from '../data/types/payments.ts';
import type { State } from '../data/types/state.ts';
import { isPast } from './currentTime.ts';

/** With a flat rate a merchant pays for no single quote. */
export const hasActiveFlat = (state: State, { flatExpiresAt }: Wallet): boolean =>
  flatExpiresAt !== null && !isPast(state, flatExpiresAt);
