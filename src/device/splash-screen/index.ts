/*
 * Importing this module holds the native splash screen up until `hide` is called; a refused hold
 * is ignored.
 */
import * as Native from 'expo-splash-screen';
import type { SplashScreen } from './types';

Native.preventAutoHideAsync().catch(() => undefined);

export const splashScreen: SplashScreen = { hide: () => Native.hide() };
