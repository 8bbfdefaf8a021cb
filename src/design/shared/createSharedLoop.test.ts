/*
 * Mounts three viewers of one shared loop in turn to see when its value is set back to 0.
 */
import { renderHook } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { createSharedLoop } from './createSharedLoop';

test('it begins anew when somebody shows it again', async () => {
  const useRound = createSharedLoop((value) => Animated.timing(value, { toValue: 1, useNativeDriver: false }));
  const first = await renderHook(useRound);
  const second = await renderHook(useRound);
  const value = first.result.current;
  expect(second.result.current).toBe(value);
  const seen = jest.fn();
  // Set before the listener is added, so the listener can only hear of later changes.
  value.setValue(0.7);
  value.addListener(seen);
  await first.unmount();
  // One viewer is left, so the value must not jump.
  expect(seen).not.toHaveBeenCalled();
  await second.unmount();
  const third = await renderHook(useRound);
  expect(seen).toHaveBeenCalledWith({ value: 0 });
  await third.unmount();
});
