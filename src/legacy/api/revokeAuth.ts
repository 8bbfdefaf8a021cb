import { resetRoleTag, unsetSentryUserContext } from '../crash-reporting/scopeTags';
import { createThunk } from '../model/createThunk';
import { meSelector } from '../model/meSelector';
import { AUTH_LOGOUT, GRANT_REVOKED } from '../model/sessionActions';
import { ONBOARDING_SET } from '../model/slices/onboarding';
import { doesAuthExist, purgeAuth } from './tokenSession';

/** Whether the screens for guests are shown. */
export const setOnboarding = (onboarding: boolean) => ({ type: ONBOARDING_SET, payload: onboarding });

export const revokeGrant = () => ({ type: GRANT_REVOKED });

/**
 * Some links log in although somebody is logged in already. Call it once the new tokens are stored: what the app knows of
 * the former user may not be taken for the next one's.
 */
export const forgetFormerUser = createThunk(() => async ({ dispatch, getState }) => {
  if (meSelector()(getState())) await dispatch({ type: AUTH_LOGOUT });
})();

/** Ends the session on this device, because the server doesn't know it any more or there is none. */
export const revokeAuth = createThunk(() => async ({ dispatch }) => {
  const wasLoggedIn = await doesAuthExist();
  await purgeAuth();
  await dispatch(setOnboarding(true));
  await dispatch(revokeGrant());
  // A guest keeps what was entered so far; of a user nothing may be left for the next one.
  if (wasLoggedIn) await dispatch({ type: AUTH_LOGOUT });
  resetRoleTag();
  unsetSentryUserContext();
})();
