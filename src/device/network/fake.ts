import { event, type Fake, operation, settable } from '../../testing/fakes';
import type { Network } from './types';

const state = settable(() => ({ connected: true as boolean | null }));
const changes = event<[boolean | null]>();

export const networkFake = {
  listenerCount: changes.count,
  change: (connected: boolean | null) => {
    state.connected = connected;
    changes.emit(connected);
  },
};

/** As on the device, a new listener is told the present state. */
export const network: Fake<Network> = {
  listen: operation((onChange: (connected: boolean | null) => void) => {
    onChange(state.connected);
    return changes.add(onChange);
  }),
};
