/*
 * Checks the reducers of several slices by feeding them actions and looking at the state that
 * comes out. `run` plays the actions in order, starting from an undefined state, and returns the
 * last state; `toJS` makes immutable results plain for comparison. The reducers are called
 * directly, so each test sees one slice alone.
 */
import { fromJS, Map as ImmutableMap } from 'immutable';
import type { PlainAction } from '../Dispatch';
import { AUTH_LOGIN } from '../sessionActions';
import { CONFIG_GOT, COUNTRY_SET, configReducer } from './config';
import { countersReducer } from './counters';
import { initialURLReducer, setInitialURL } from './initialURL';
import { getLayoutSize, layoutReducer, setKeyboard, setSize } from './layout';
import { navigationReducer } from './navigation';
import { guestRedirectPathReducer } from './redirectPaths';
import { requestMakerReducer } from './requestMaker';

/**
 * The extra `START` action comes first, so the reducer builds its initial state from undefined
 * before the real actions arrive. Two actions therefore mean three calls of the reducer.
 */
const run = <State>(reducer: (state: State | undefined, action: PlainAction) => State, ...actions: PlainAction[]) =>
  [{ type: 'START' }, ...actions].reduce<State | undefined>(reducer, undefined);

/**
 * Wrapping the state in a map lets one call convert immutable states and pass primitives through
 * unchanged.
 */
const toJS = (state: unknown) => ImmutableMap({ state }).toJS().state;

// The unread requests go from 3 to 3 + 2 = 5. The other counter goes from 1 to 0, where adding
// would have left it at 1.
it('adds to the unread requests and replaces the other counters that an update carries', () => {
  const got = {
    type: 'COUNTERS_GOT',
    payload: fromJS({ customerRequestsUnverifiedPhone: 1, merchantRequestsUnread: 3 }),
  };
  const updated = {
    type: 'COUNTERS_UPDATED',
    payload: fromJS({ customerRequestsUnverifiedPhone: 0, merchantRequestsUnread: 2 }),
  };
  expect(toJS(run(countersReducer, got, updated))).toMatchObject({
    customerRequestsUnverifiedPhone: 0,
    merchantRequestsUnread: 5,
  });
});

it('stays the same object when the same counters come again', () => {
  // A function, so that each call makes a new payload with equal content. With one shared object,
  // `toBe` could pass without any comparison by value.
  const got = () => ({ type: 'COUNTERS_GOT', payload: fromJS({ merchantRequestsUnread: 3 }) });
  const counters = run(countersReducer, got());
  expect(countersReducer(counters, got())).toBe(counters);
});

// The country is chosen before the configuration arrives, and the language follows it: the
// server's `es` becomes `it`.
it('keeps the chosen country in development, whichever the server names', () => {
  const got = { type: CONFIG_GOT, payload: fromJS({ app: {}, i18n: { country: 'ES', language: { current: 'es' } } }) };
  const set = { type: COUNTRY_SET, payload: { country: 'IT' } };
  expect(toJS(run(configReducer, set, got))).toEqual({ app: {}, i18n: { country: 'IT', language: { current: 'it' } } });
});

it('keeps the launch address when a later one is missing', () => {
  expect(run(initialURLReducer, setInitialURL('tarvelino://a'), setInitialURL(null), setInitialURL(''))).toBe(
    'tarvelino://a',
  );
});

// The first expectation proves that the path was stored, so the null after the login isn't just
// the initial state.
it('drops the path that waits for a guest once somebody has logged in', () => {
  const set = { type: 'GUEST_REDIRECT_PATH_SET', payload: '/onboarding/intro' };
  expect(run(guestRedirectPathReducer, set)).toBe('/onboarding/intro');
  expect(run(guestRedirectPathReducer, set, { type: AUTH_LOGIN })).toBeNull();
});

// `app` is checked as well, because a merge at the wrong depth could wipe out the initial
// contexts.
it('adds a navigation context that it does not know', () => {
  const payload = { context: 'new', sidebar: false, tabs: false, topbar: false };
  const state = run(navigationReducer, { type: 'NAVIGATION_SET', payload });
  expect(toJS(state)).toMatchObject({ app: { tabs: true }, new: { sidebar: false, tabs: false, topbar: false } });
});

// The widths lie on both sides of each limit: 639 is small, 640 and 1023 are medium, 1024 is
// large. The window width of 800 then gives `medium`, and the keyboard, set first, has to survive
// the new sizes.
it('sorts windows into three sizes and keeps the keyboard apart', () => {
  expect([639, 640, 1023, 1024].map(getLayoutSize)).toEqual(['small', 'medium', 'medium', 'large']);
  const sizes = { screenHeight: 1, screenWidth: 2, windowHeight: 3, windowWidth: 800 };
  const keyboard = { height: 300, open: true };
  expect(toJS(run(layoutReducer, setKeyboard(keyboard), setSize(sizes)))).toEqual({
    ...sizes,
    keyboard,
    windowSize: 'medium',
  });
});

// The action has to create the missing category, while `intent` shows that the rest of the initial
// record stays.
it('remembers the first step of a category that was not chosen yet', () => {
  const state = run(requestMakerReducer, { type: 'REQUEST_MAKER_INITIAL_STEP_SET', payload: { initialStep: 'tags' } });
  expect(toJS(state)).toMatchObject({ category: { initialStep: 'tags' }, intent: 'QUOTE' });
});
