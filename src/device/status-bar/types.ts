import type { ComponentType } from 'react';

export type StatusBar = {
  /** Height in pixels; iPhones answer late. */
  height(): Promise<number>;
  /** Sets the colour of the bar's own letters while it is mounted. */
  Style: ComponentType<{ style: 'dark-content' | 'light-content' }>;
};
