/*
 * Plays the safe area in tests: the provider adds nothing around its children, and the insets are
 * what `safeAreaFake` holds, zero by default.
 */
import type { PropsWithChildren } from 'react';
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Insets, SafeArea } from './types';

export const safeAreaFake = settable(() => ({ insets: { top: 0, right: 0, bottom: 0, left: 0 } as Insets }));

export const safeArea: Fake<SafeArea> = {
  Provider: operation(({ children }: PropsWithChildren) => children),
  useInsets: operation(() => safeAreaFake.insets),
};
