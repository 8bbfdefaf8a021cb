import { createReducer } from '../createReducer';

/** Where to go once a guest has become a customer or a merchant; null when there is no such place. */
const createRedirectPathReducer = (whose: 'CONSUMER' | 'GUEST' | 'MERCHANT') =>
  createReducer<string | null>(null, {
    [`${whose}_REDIRECT_PATH_SET`]: (_, path: string) => path,
    [`${whose}_REDIRECT_PATH_CLEAR`]: () => null,
  });

export const consumerRedirectPathReducer = createRedirectPathReducer('CONSUMER');
export const guestRedirectPathReducer = createRedirectPathReducer('GUEST');
export const merchantRedirectPathReducer = createRedirectPathReducer('MERCHANT');
