import type { SliceReducer } from './createReducer';
import { AUTH_LOGOUT, GRANT_REVOKED } from './sessionActions';

/** Makes a slice begin anew at the end of a session. */
export const resetReducer =
  <State>(reducer: SliceReducer<State>): SliceReducer<State> =>
  (state, action) =>
    reducer(action.type === GRANT_REVOKED || action.type === AUTH_LOGOUT ? undefined : state, action);
