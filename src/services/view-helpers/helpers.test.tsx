/*
 * Tests the keyboard, effect and lazy loading helpers by rendering them, with `act` around state
 * changes so that the results are settled before they are read.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { StrictMode, Suspense } from 'react';
import { Text } from 'react-native';
import { lazyPreloadable } from './lazyPreloadable';
import { useKeyboardNavigation } from './useKeyboardNavigation';
import { usePrevious } from './usePrevious';
import { useUpdateEffect } from './useUpdateEffect';

test('the arrow keys walk round a list', async () => {
  const onEnterKey = jest.fn();
  const { result } = await renderHook(() => useKeyboardNavigation({ items: ['a', 'b', 'c'], onEnterKey }));
  const press = async (key: string) => {
    const event = { key, preventDefault: jest.fn() };
    await act(() => result.current.handleKeyDown(event));
    // Tells whether the key was taken over from its default action.
    return event.preventDefault.mock.calls.length > 0;
  };
  // With no item focused, Enter still calls the handler, with null, but keeps its default action.
  expect(await press('Enter')).toBe(false);
  expect(onEnterKey).toHaveBeenLastCalledWith(null);
  // Up from no item (-1) gives -2, which wraps to the last index, 2. Down from there gives 3, past
  // the end, and wraps to 0.
  await press('ArrowUp');
  expect(result.current.keyboardFocusedItem).toBe('c');
  await press('ArrowDown');
  expect(result.current.keyboardFocusedItem).toBe('a');
  expect(await press('Enter')).toBe(true);
  expect(onEnterKey).toHaveBeenLastCalledWith('a');
  expect(await press('x')).toBe(false);
  await act(() => result.current.resetKeyboardFocusedItem());
  expect(result.current.keyboardFocusedItem).toBeNull();
});

test('an update effect leaves out the first rendering, and the previous value is that of the last one', async () => {
  const effect = jest.fn();
  const { rerender, result } = await renderHook(
    ({ value }: { value: number }) => {
      useUpdateEffect(effect, [value]);
      return usePrevious(value);
    },
    { initialProps: { value: 1 }, wrapper: StrictMode },
  );
  // StrictMode runs the effects of a first mounting twice in development; the second run mustn't
  // pass for an update.
  expect(effect).not.toHaveBeenCalled();
  expect(result.current).toBeUndefined();
  await rerender({ value: 2 });
  expect(effect).toHaveBeenCalledTimes(1);
  expect(result.current).toBe(1);
  await rerender({ value: 2 });
  expect(effect).toHaveBeenCalledTimes(1);
  // The value didn't change, but a rendering took place: the previous value is that of the last
  // rendering, not the last different one.
  expect(result.current).toBe(2);
});

const Inbox = ({ title }: { title: string }) => <Text>{title}</Text>;

describe('a lazily loaded screen', () => {
  // A mock, so that the tests can tell whether the fallback was ever drawn. Both tests share it,
  // hence the clearing before each.
  const Loader = jest.fn(() => <Text>loading</Text>);
  const open = (Screen: typeof Inbox) =>
    render(
      <Suspense fallback={<Loader />}>
        <Screen title="Inbox" />
      </Suspense>,
    );

  beforeEach(() => Loader.mockClear());

  test('loads when it is first drawn', async () => {
    const load = jest.fn(async () => ({ default: Inbox }));
    const Screen = lazyPreloadable(load);
    expect(load).not.toHaveBeenCalled();
    await open(Screen);
    expect(await screen.findByText('Inbox')).toBeTruthy();
    expect(Loader).toHaveBeenCalled();
  });

  test('is drawn at once when its code was preloaded', async () => {
    const Screen = lazyPreloadable(async () => ({ default: Inbox }));
    await Screen.preload();
    await open(Screen);
    // `getByText` doesn't wait as `findByText` does, so the screen must be there already.
    expect(screen.getByText('Inbox')).toBeTruthy();
    expect(Loader).not.toHaveBeenCalled();
  });
});
