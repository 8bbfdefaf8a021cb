/*
 * Checks when `afterPress` tells that a field was left, with plain objects for the field and its
 * page. Without a press it tells at once; during one it waits for the mouse to come up and for a
 * timer to run out.
 */
import type { BlurEvent } from 'react-native';
import { afterPress } from './platformStyles.web';

const leave = (field: object, relatedTarget: object | null = null) => {
  const told = jest.fn();
  afterPress(told)({ relatedTarget, target: field } as unknown as BlurEvent);
  return told;
};

test('a field that a press leaves tells of it after the click, if it is still there and left', () => {
  jest.useFakeTimers();
  let pressed: object | null = null;
  const page = Object.assign(new EventTarget(), { activeElement: {}, querySelector: () => pressed });
  const field = { isConnected: true, ownerDocument: page };
  expect(leave(field)).toHaveBeenCalledTimes(1);

  // From here on the page reports something pressed. A blur that names the input taking over is
  // still told at once.
  pressed = {};
  expect(leave(field, { tagName: 'INPUT' })).toHaveBeenCalledTimes(1);
  const told = leave(field);
  const toldOfRemoved = leave({ ...field, isConnected: false });
  page.dispatchEvent(new Event('mouseup'));
  expect(told).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(told).toHaveBeenCalledTimes(1);
  expect(toldOfRemoved).not.toHaveBeenCalled();
});
