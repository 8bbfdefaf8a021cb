import { type Fake, operation, settable } from '../../testing/fakes';
import type { BackButton } from './types';

const state = settable(() => ({ listeners: [] as Array<() => boolean> }));

export const backButtonFake = {
  listenerCount: () => state.listeners.length,
  /** As on the device: the latest listener is asked first. True when one of them dealt with the press. */
  press: () => [...state.listeners].reverse().some((onBack) => onBack()),
};

export const backButton: Fake<BackButton> = {
  listen: operation((onBack: () => boolean) => {
    state.listeners = [...state.listeners, onBack];
    return () => {
      state.listeners = state.listeners.filter((listener) => listener !== onBack);
    };
  }),
};
