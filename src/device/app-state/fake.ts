/*
 * Stands in for the app's state in tests, starting as active.
 */
import { event, type Fake, operation, settable } from '../../testing/fakes';
import type { AppState, AppStateName } from './types';

const state = settable(() => ({ current: 'active' as AppStateName }));
const changes = event<[AppStateName]>();

export const appStateFake = {
  listenerCount: changes.count,
  change: (next: AppStateName) => {
    // Set before the listeners hear of it, so one that reads `current` gets the new state.
    state.current = next;
    changes.emit(next);
  },
};

export const appState: Fake<AppState> = {
  current: operation(() => state.current),
  listen: operation(changes.add),
};
