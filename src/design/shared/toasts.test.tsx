/*
 * Checks how long the toasts of both kits stay, by moving fake timers to the millisecond before
 * and the millisecond of their end. The lists are read from the hook's latest result after each
 * step.
 */
import { act, renderHook } from '@testing-library/react-native';
import * as kelvora from '../kelvora-ui/ToastsProvider';
import * as toolkit from '../ui-toolkit/ToastsProvider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Timers change state, so they run inside act, which has the hook drawn again before the next
 * check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

// The second toast comes at 1000 and goes at 2500. The first, without a timeout, is still there at
// 4999 and goes at 5000.
test('each toast goes after its own time', async () => {
  const { result } = await renderHook(kelvora.useToasts, { wrapper: kelvora.ToastsProvider });
  const shown = () => result.current.toasts.map(({ message }) => message);
  await act(() => result.current.addToast({ type: 'error', message: 'first' }));
  await pass(1000);
  await act(() => result.current.addToast({ type: 'success', message: 'second', timeout: 1500 }));
  expect(shown()).toEqual(['first', 'second']);
  await pass(1500);
  expect(shown()).toEqual(['first']);
  await pass(2499);
  expect(shown()).toEqual(['first']);
  await pass(1);
  expect(shown()).toEqual([]);
});

test('the toolkit shows its toasts longer, and one can be taken away before', async () => {
  const { result } = await renderHook(toolkit.useToasts, { wrapper: toolkit.ToastsProvider });
  await act(() => result.current.addToast({ type: 'info', message: 'first' }));
  await act(() => result.current.addToast({ type: 'info', message: 'second' }));
  await act(() => result.current.removeToast(result.current.toasts[0]?.id ?? ''));
  const left = result.current.toasts;
  await act(() => result.current.removeToast('unknown'));
  // An unknown id has to leave the very same array, not an equal copy.
  expect(result.current.toasts).toBe(left);
  // No time has passed until here, so the second toast lasts 10000 in all.
  await pass(9999);
  expect(result.current.toasts.map(({ message }) => message)).toEqual(['second']);
  await pass(1);
  expect(result.current.toasts).toEqual([]);
});
