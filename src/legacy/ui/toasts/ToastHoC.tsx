/*
 * Hands the functions that add toasts to a component as props.
 */
import type { ComponentType } from 'react';
import type { Without } from '../Without';
import { type ToastAdders, useToasts } from './useToasts';

/** Gives a component the adders of `useToasts`. */
export const ToastHoC = <Props extends object>(Component: ComponentType<Props & ToastAdders>) => {
  // The adders are spread last, so they win over props of the same name.
  const WithToasts = (props: Without<Props, keyof ToastAdders>) => (
    <Component {...(props as unknown as Props)} {...useToasts()} />
  );
  WithToasts.displayName = `ToastHoC(${Component.displayName || Component.name || 'Unknown'})`;
  return WithToasts;
};
