import type { BackButton } from './types';

/** A browser has no such key, and its own button leaves the page, as there is no address bar to go back in. */
export const backButton: BackButton = { listen: () => () => undefined };
