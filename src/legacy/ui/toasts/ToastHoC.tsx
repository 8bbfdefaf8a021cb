import type { ComponentType } from 'react';
import { type ToastAdders, useToasts } from './useToasts';

/** Gives a component the adders of `useToasts`. */
export const ToastHoC = <Props extends object>(Component: ComponentType<Props & ToastAdders>) => {
  const WithToasts = (props: Props) => <Component {...props} {...useToasts()} />;
  WithToasts.displayName = `ToastHoC(${Component.displayName || Component.name || 'Unknown'})`;
  return WithToasts;
};
