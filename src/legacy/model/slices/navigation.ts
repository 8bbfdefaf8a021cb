/*
 * Keeps, for each navigation context, which of three bars are shown. The state starts with six
 * contexts, and `NAVIGATION_SET` merges its three flags into the context it names.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { createReducer } from '../createReducer';

export const NAVIGATION_SET = 'NAVIGATION_SET';

/** Which bars stand around the screens of a navigation context. */
export type Bars = { sidebar: boolean; tabs: boolean; topbar: boolean };

const bars = (sidebar: boolean, tabs: boolean, topbar: boolean): MapOf<Bars> => ImmutableMap({ sidebar, tabs, topbar });

const initialNavigation = ImmutableMap<string, MapOf<Bars>>({
  app: bars(true, true, true),
  deactivationFlow: bars(true, true, false),
  declineFlow: bars(true, true, false),
  leaveAppFeedback: bars(false, false, true),
  noMoreUnverifiedReviews: bars(false, false, true),
  requestMaker: bars(false, false, true),
});

export const navigationReducer = createReducer(initialNavigation, {
  // An unknown context is added, because `mergeIn` creates the missing entry. The payload needs
  // all three flags: one left out would be merged as undefined over the old value.
  [NAVIGATION_SET]: (navigation, { context, sidebar, tabs, topbar }: Bars & { context: string }) =>
    navigation.mergeIn([context], { sidebar, tabs, topbar }),
});
