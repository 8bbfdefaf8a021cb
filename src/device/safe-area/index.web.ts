import type { SafeArea } from './types';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** The browser keeps the page clear of notches and bars. */
export const safeArea: SafeArea = { Provider: ({ children }) => children, useInsets: () => none };
