import { createReducer } from '../createReducer';
import { AUTH_LOGIN } from '../sessionActions';

/** Where the next tree of screens has to go first; null when there is no such place. */
const createRedirectPathReducer = (whose: 'CONSUMER' | 'GUEST' | 'MERCHANT', ...ends: string[]) => {
  const forget = () => null;
  return createReducer<string | null>(null, {
    [`${whose}_REDIRECT_PATH_SET`]: (_, path: string) => path,
    [`${whose}_REDIRECT_PATH_CLEAR`]: forget,
    ...Object.fromEntries(ends.map((type) => [type, forget])),
  });
};

export const consumerRedirectPathReducer = createRedirectPathReducer('CONSUMER');
/** Whoever has logged in no longer wants it: otherwise it would wait for the next logout. */
export const guestRedirectPathReducer = createRedirectPathReducer('GUEST', AUTH_LOGIN);
export const merchantRedirectPathReducer = createRedirectPathReducer('MERCHANT');
