import { type Fake, operation, settable } from '../../testing/fakes';
import type { StatusBar } from './types';

export const statusBarFake = settable(() => ({ height: 24 }));

/** `Style` draws nothing; its calls tell the props. */
export const statusBar: Fake<StatusBar> = {
  height: operation(async () => statusBarFake.height),
  Style: operation((_props: { style: 'dark-content' | 'light-content' }) => null),
};
