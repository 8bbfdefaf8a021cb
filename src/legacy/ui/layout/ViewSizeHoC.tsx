/*
 * Wraps a component so that `useViewSize` runs in the wrapper; its flags are spread last and win
 * over props of the same name.
 */
import type { ComponentType } from 'react';
import type { Without } from '../Without';
import { useViewSize, type ViewSize } from './useViewSize';

/** Gives a component the flags of `useViewSize`. */
export const ViewSizeHoC = <Props extends object>(Component: ComponentType<Props & ViewSize>) => {
  const WithViewSize = (props: Without<Props, keyof ViewSize>) => (
    <Component {...(props as unknown as Props)} {...useViewSize()} />
  );
  return WithViewSize;
};
