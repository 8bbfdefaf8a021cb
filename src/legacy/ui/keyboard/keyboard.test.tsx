/*
 * Checks the arithmetic that keeps a focused field in sight, first as pure functions with plain
 * numbers, then through a mounted `ScrollLayout` whose store is told of keyboard heights. The test
 * renderer lays nothing out, so the last test gives the scroll view and the fields fixed frames.
 * Both parts share one geometry: a view 600 high that starts at 100 on a screen of 800, which
 * leaves 100 below it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { type HostInstance, type ScrollViewInstance, TextInput } from 'react-native';
import { createStore } from '../../model/createStore';
import { setDialogState } from '../../model/slices/dialog';
import { setKeyboard, setSize } from '../../model/slices/layout';
import { StoreProvider } from '../../model/storeBindings';
import { ScrollLayout } from './ScrollLayout';
import { handleKeyboardOpened, resetScrollPosition } from './visibleField';

const view = { screenHeight: 800, scrollEdgeTop: 0, scrollViewDistanceFromTop: 100, scrollViewHeight: 600 };

// A keyboard of 300 covers 200 of the view, so 400 stays visible. In the first case the field
// starts at 500 − 100 = 400 in the content and ends, with its margin, at 480: 80 to scroll. In the
// second it starts at 130 − 100 + 100 = 130, and 130 − 32 = 98 lies above the edge at 100.
test.each([
  ['a field below the keyboard’s edge', 300, 500, 0, { insetBottom: 200, scrollTo: 80 }],
  ['a field too close to the top', 300, 130, 100, { insetBottom: 200, scrollTo: 98 }],
  ['a field in sight', 300, 200, 100, { insetBottom: 200 }],
  ['the first field, at rest', 300, 110, 0, { insetBottom: 200 }],
  ['a keyboard lower than what lies below', 80, 660, 0, { insetBottom: 0, scrollTo: 40 }],
])('%s', (_name, keyboardHeight, textInputDistanceFromTop, scrollEdgeTop, expected) => {
  const field = { margin: 32, textInputDistanceFromTop, textInputHeight: 48 };
  expect(handleKeyboardOpened({ ...view, ...field, keyboardHeight, scrollEdgeTop })).toEqual(expected);
});

// Content of 1000 in a view of 600 can scroll to 400 at most, so 900 goes back and 400 itself
// stays. Content shorter than the view goes to 0.
test.each([
  [1000, 900, 400],
  [500, 900, 0],
  [1000, 400, undefined],
])('when the keyboard has gone, content %i high and scrolled to %i goes to %s', (contentHeight, scrollEdgeTop, to) => {
  // `toEqual` treats a missing `scrollTo` like an undefined one, which the third case needs.
  expect(resetScrollPosition({ contentHeight, scrollEdgeTop, scrollViewHeight: 600 })).toEqual({
    insetBottom: 0,
    scrollTo: to,
  });
});

test('a scroll view follows the keyboard, but not that of a dialog on Android', async () => {
  const store = createStore({ appName: 'Test' });
  const ref = createRef<ScrollViewInstance>();
  await render(
    <StoreProvider store={store}>
      <ScrollLayout extraScrollHeight={16} ref={ref} testID="scroll" />
    </StoreProvider>,
  );
  const frameOf = (y: number, height: number) => ({
    measureInWindow: (tell: (x: number, y: number, width: number, height: number) => void) => tell(0, y, 360, height),
  });
  const field = frameOf(500, 48) as HostInstance;
  const scrollTo = jest.fn();
  Object.assign(ref.current ?? {}, { ...frameOf(100, 600), contains: (node: unknown) => node === field, scrollTo });
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  const keys = (height: number) => act(() => store.dispatch(setKeyboard({ height, open: height > 0 })));
  await act(() =>
    store.dispatch(setSize({ screenHeight: 800, screenWidth: 360, windowHeight: 800, windowWidth: 360 })),
  );

  // The same frame but a new object, so `contains` denies it and nothing scrolls.
  focused.mockReturnValue(frameOf(500, 48) as HostInstance);
  await keys(300);
  expect(scrollTo).not.toHaveBeenCalled();
  // The hook measures when the height changes, so the keyboard has to close before 300 counts
  // again.
  await keys(0);
  focused.mockReturnValue(field);
  await keys(300);
  // 400 + 48 for the field and 48 of margin, less the 400 still visible.
  expect(scrollTo).toHaveBeenLastCalledWith({ animated: true, y: 96 });
  await fireEvent(screen.getByTestId('scroll'), 'contentSizeChange', 360, 900);
  expect(scrollTo).toHaveBeenLastCalledWith({ animated: true, y: 96 });

  // The store still holds a keyboard of 300; within the dialog it counts as 0.
  await act(() => store.dispatch(setDialogState({ id: 'A', open: true })));
  expect(screen.getByTestId('scroll')).toHaveProp('contentInset', { bottom: 0 });
});
