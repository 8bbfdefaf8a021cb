import { createReducer } from '../createReducer';
import { AUTH_LOGGED_IN, AUTH_LOGIN, AUTH_LOGOUT, GRANT_REVOKED, LEGACY_AUTH_LOGGED_IN } from '../sessionActions';

/** Whether the user is believed to be logged in. */
export const grantedReducer = createReducer<boolean>(true, {
  [AUTH_LOGIN]: () => true,
  [AUTH_LOGGED_IN]: () => true,
  [LEGACY_AUTH_LOGGED_IN]: () => true,
  [AUTH_LOGOUT]: () => false,
  [GRANT_REVOKED]: () => false,
});
