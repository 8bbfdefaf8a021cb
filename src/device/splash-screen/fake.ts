/*
 * Stands in for the splash screen with a `hide` that does nothing.
 */
import { type Fake, operation } from '../../testing/fakes';
import type { SplashScreen } from './types';

export const splashScreen: Fake<SplashScreen> = { hide: operation(() => undefined) };
