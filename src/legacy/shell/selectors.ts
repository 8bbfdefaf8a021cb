import { configSelector } from '../api/configSelectors';
import type { RootState } from '../model/RootState';

/** What the shell keeps in the store. Each call gives a reader of the state. */

/** Whether the user is believed to be logged in. */
export const grantedSelector = () => (state: RootState) => state.get('granted');

/** Whether the screens for guests are shown. */
export const onboardingSelector = () => (state: RootState) => state.get('onboarding');

/** The path that the screens have to open; empty when there is none. */
export const deepLinkSelector = () => (state: RootState) => state.get('deepLink');

/** The address that waits to be turned into a deep link; empty when there is none. */
export const initialURLSelector = () => (state: RootState) => state.get('initialURL');

/** Whether one of the named operations runs. */
export const actionsSelector = (names: readonly string[]) => (state: RootState) =>
  state.get('actions').some((name) => names.includes(name));

/** The part of the remote configuration that is about the app itself. */
export const appConfigSelector = () => (state: RootState) => configSelector(state).get('app');

export const uiSelector = (state: RootState) => state.get('ui');

export const loadingSelector = () => (state: RootState) => uiSelector(state).get('loading');
