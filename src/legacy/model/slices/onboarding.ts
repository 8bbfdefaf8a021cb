/*
 * Holds a flag that login turns off and logout turns on again; `ONBOARDING_SET` overrides it until
 * the next of these actions.
 */
import { createReducer } from '../createReducer';
import { AUTH_LOGIN, AUTH_LOGOUT } from '../sessionActions';

export const ONBOARDING_SET = 'ONBOARDING_SET';

/** Whether the screens for guests are shown. */
export const onboardingReducer = createReducer<boolean>(true, {
  [AUTH_LOGOUT]: () => true,
  [AUTH_LOGIN]: () => false,
  [ONBOARDING_SET]: (_, onboarding: boolean) => onboarding,
});
