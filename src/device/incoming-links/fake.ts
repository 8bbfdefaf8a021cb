/*
 * Plays the system's links: the launch address is kept until a test changes it, while `arrive`
 * hands an address to those who listen at that moment.
 */
import { event, type Fake, operation, settable } from '../../testing/fakes';
import type { IncomingLinks } from './types';

const state = settable(() => ({ launchUrl: null as string | null }));
const arrivals = event<[string]>();

export const incomingLinksFake = {
  setLaunchUrl: (url: string | null) => {
    state.launchUrl = url;
  },
  arrive: arrivals.emit,
  listenerCount: arrivals.count,
};

export const incomingLinks: Fake<IncomingLinks> = {
  launchUrl: operation(async () => state.launchUrl),
  listen: operation(arrivals.add),
};
