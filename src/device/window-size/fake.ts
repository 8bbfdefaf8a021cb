/*
 * Holds window and screen sizes that tests can change. `resize` stores the new window before it
 * tells the listeners, so one that calls `window()` while being told gets the same size;
 * `setScreen` tells nobody.
 */
import { event, type Fake, operation, settable } from '../../testing/fakes';
import type { Size, WindowSize } from './types';

const state = settable(() => ({
  window: { width: 360, height: 740 } as Size,
  screen: { width: 360, height: 780 } as Size,
}));
const changes = event<[Size]>();

export const windowSizeFake = {
  listenerCount: changes.count,
  setScreen: (screen: Size) => {
    state.screen = screen;
  },
  resize: (size: Size) => {
    state.window = size;
    changes.emit(size);
  },
};

export const windowSize: Fake<WindowSize> = {
  window: operation(() => state.window),
  screen: operation(() => state.screen),
  listen: operation(changes.add),
};
