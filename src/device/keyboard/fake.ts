/*
 * Plays the keyboard's movements. One event carries both: a number shows it and null hides it, so
 * a height of 0 still counts as shown.
 */
import { event, type Fake, operation } from '../../testing/fakes';
import type { Keyboard, KeyboardListeners } from './types';

const changes = event<[number | null]>();

export const keyboardFake = {
  show: (height: number) => changes.emit(height),
  hide: () => changes.emit(null),
  listenerCount: changes.count,
};

export const keyboard: Fake<Keyboard> = {
  dismiss: operation(() => undefined),
  listen: operation(({ onShow, onHide }: KeyboardListeners) =>
    changes.add((height) => (height === null ? onHide() : onShow(height))),
  ),
};
