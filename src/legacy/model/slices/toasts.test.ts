/*
 * Plays lists of toast actions through the reducer and compares the messages that are left, in
 * order. Each case begins with the same five toasts, which fill the reducer to its limit.
 */
import { TOAST_ADDED, TOAST_REMOVED, toastsReducer } from './toasts';

/**
 * The message defaults to the id, so the expected lists read as ids.
 */
const add = (id: string, message = id) => ({ type: TOAST_ADDED, payload: { id, message, type: 'INFO' } });
const remove = (id: string) => ({ type: TOAST_REMOVED, payload: { id } });
const five = ['1', '2', '3', '4', '5'].map((id) => add(id));

// In the second case the message `new` tells the renewed toast from the old one. In the third, no
// toast has the id `9`, and its removal changes nothing.
it.each([
  ['a sixth toast pushes out the oldest', [...five, add('6')], ['2', '3', '4', '5', '6']],
  ['a toast that is shown moves to the end alone', [...five, add('2', 'new')], ['1', '3', '4', '5', 'new']],
  ['a toast is removed by its id', [...five, remove('3'), remove('9')], ['1', '2', '4', '5']],
])('%s', (_, actions, messages) => {
  const toasts = actions.reduce<ReturnType<typeof toastsReducer> | undefined>(toastsReducer, undefined);
  expect(
    toasts
      ?.toList()
      .map((toast) => toast.get('message'))
      .toJS(),
  ).toEqual(messages);
});
