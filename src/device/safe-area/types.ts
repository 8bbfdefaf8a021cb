import type { ComponentType, PropsWithChildren } from 'react';

export type Insets = { top: number; right: number; bottom: number; left: number };

/** The parts of the screen that notches and system bars cover. */
export type SafeArea = {
  Provider: ComponentType<PropsWithChildren>;
  /** Works without a provider too: it then answers the insets at start-up. */
  useInsets(): Insets;
};
