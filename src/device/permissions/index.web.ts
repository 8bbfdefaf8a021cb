import type { Permissions } from './types';

/** The browser's file dialog shows a page only what the user picks, and asks nothing. */
export const permissions: Permissions = { check: async () => 'granted', request: async () => 'granted' };
