/*
 * Checks how the layout helpers answer to the window's width, mostly at 639 and 640, the two sides
 * of the border between small and medium. `show` puts a width into a fresh store and renders below
 * its provider, so the hooks read it as they do in the app. The tests of `media` and `RowLayout`
 * need no store, and the last one needs a router instead.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createHistory } from '@/services/router/createHistory';
import { Route, Router } from '@/services/router/router';
import { createStore } from '../../model/createStore';
import { getLayoutSize, setSize } from '../../model/slices/layout';
import { StoreProvider } from '../../model/storeBindings';
import { Body } from '../typography/texts';
import { HideWhenInBackground } from './HideWhenInBackground';
import { MediaQueriesHoC } from './MediaQueriesHoC';
import { media } from './media';
import { Padding } from './Padding';
import { RowLayout } from './RowLayout';
import * as visibility from './visibility';

const show = async (windowWidth: number, element: ReactNode) => {
  const store = createStore({ appName: 'Test' });
  // The size has to be in the store before the first render, since the tests look at the result
  // straight away.
  await store.dispatch(setSize({ screenHeight: 800, screenWidth: windowWidth, windowHeight: 776, windowWidth }));
  await render(<StoreProvider store={store}>{element}</StoreProvider>);
  return store;
};

// The names come in the order in which `media` declares them. At 1024 the plain names add up,
// while of the `Only` ones just `largeOnly` applies.
test.each([
  [0, ['small', 'smallOnly']],
  [639, ['small', 'smallOnly']],
  [640, ['medium', 'mediumOnly', 'small']],
  [1024, ['large', 'largeOnly', 'medium', 'small']],
])('styles for a window %i wide', (windowWidth, expected) => {
  const window = { windowSize: getLayoutSize(windowWidth), windowWidth };
  // A style that applies comes back as an object and one that doesn't as `undefined`, so the
  // result itself serves as the filter.
  const applied = Object.entries(media).filter(([, when]) => when({ opacity: 0 })(window));
  expect(applied.map(([name]) => name)).toEqual(expected);
});

// Runs over whatever `visibility` exports: a new component there is rendered here too and has to
// be added to the widths at which it shows.
test.each([
  [639, ['ShowForSmallOnly']],
  [640, ['HideForSmallNative', 'HideForSmallOnly', 'ShowForMedium']],
])('what shows on a window %i wide', async (windowWidth, expected) => {
  await show(
    windowWidth,
    Object.entries(visibility).map(([name, Visible]) => (
      <Visible key={name}>
        <Body>{name}</Body>
      </Visible>
    )),
  );
  expect(
    screen
      .getAllByText(/./)
      .map(({ children }) => children[0])
      .sort(),
  ).toEqual(expected);
});

// The bottom is given from medium on and reaches large by falling back; the left is 16 until large
// sets it to 0. Both zeros count as given values.
test.each([
  [639, { paddingLeft: 16, paddingTop: 8, paddingBottom: undefined }],
  [640, { paddingLeft: 16, paddingTop: 8, paddingBottom: 0 }],
  [1024, { paddingLeft: 0, paddingTop: 8, paddingBottom: 0 }],
])('the padding on a window %i wide', async (windowWidth, style) => {
  await show(
    windowWidth,
    <Padding largePaddingLeft={0} mediumPaddingBottom={0} paddingLeft={16} paddingTop={8} testID="box" />,
  );
  expect(screen.getByTestId('box')).toHaveStyle(style);
});

// `short` is asked before `long`, and its limit is 800.
test('a row that is called short and long is short', async () => {
  await render(<RowLayout long short testID="row" />);
  expect(screen.getByTestId('row')).toHaveStyle({ maxWidth: 800 });
});

test('the measured sizes win over those of the parent', async () => {
  type Props = { scale: number; windowWidth: number };
  // Multiplying shows whose width arrived: 700 × 2 = 1400 from the store, where the parent's 1
  // would give 2.
  const Width = MediaQueriesHoC(({ scale, windowWidth }: Props) => <Body>{windowWidth * scale}</Body>);
  const fromParent = { scale: 2, windowWidth: 1 };
  const store = await show(700, <Width {...fromParent} />);
  expect(screen.getByText('1400')).toBeOnTheScreen();
  // A later change of the store has to reach the wrapped component without its parent being drawn
  // again.
  await act(() => store.dispatch(setSize({ screenHeight: 1, screenWidth: 1, windowHeight: 1, windowWidth: 800 })));
  expect(screen.getByText('1600')).toBeOnTheScreen();
});

test('a screen that stays mounted below another hides its content', async () => {
  const history = createHistory({ initialEntries: ['/list'] });
  // Taken before the push and handed to `Route`, this stays the screen's own location while
  // `history.location` moves on. The content shows only while the two paths agree.
  const list = history.location;
  await render(
    <Router history={history}>
      <Route location={list}>
        <HideWhenInBackground>
          <Body>{list.pathname}</Body>
        </HideWhenInBackground>
      </Route>
    </Router>,
  );
  expect(screen.getByText('/list')).toBeOnTheScreen();
  await act(() => history.push('/list/1'));
  // The content is taken out of the tree, not just made invisible, so state held inside it would
  // start anew on return.
  expect(screen.queryByText('/list')).toBeNull();
  await act(() => history.goBack());
  expect(screen.getByText('/list')).toBeOnTheScreen();
});
