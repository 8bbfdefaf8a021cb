import type { RootState } from '../model/RootState';
import { type Bars, NAVIGATION_SET } from '../model/slices/navigation';

export type NavigationContext =
  'app' | 'deactivationFlow' | 'declineFlow' | 'leaveAppFeedback' | 'noMoreUnverifiedReviews' | 'requestMaker';

/** Tells which bars stand around the present screen of a context. */
export const setNavigation = (payload: Bars & { context: NavigationContext }) => ({ type: NAVIGATION_SET, payload });

export const navigationSelector = () => (state: RootState) => state.get('navigation');

const selectAppBars = (state: RootState) => navigationSelector()(state).get('app');

/** Whether the app's tab bar is shown. */
export const tabsSelector = () => (state: RootState) => selectAppBars(state)?.get('tabs');

/** Whether the app's sidebar is shown. */
export const sidebarSelector = () => (state: RootState) => selectAppBars(state)?.get('sidebar');
