import type { StatusBar } from './types';

/** A page lies below the browser's own bars. */
export const statusBar: StatusBar = { height: async () => 0, Style: () => null };
