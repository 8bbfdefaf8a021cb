import type { TagManager } from './types';

/** A phone's tag manager comes with an analytics project and its container, which this app has none of yet. */
export const tagManager: TagManager = { push: async () => undefined };
