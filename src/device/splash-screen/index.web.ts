import type { SplashScreen } from './types';

/** The page is blank until the app draws. */
export const splashScreen: SplashScreen = { hide: () => undefined };
