/*
 * Wraps a component so that it receives the dialog operations as props; they are spread last and
 * so win over passed props of the same names.
 */
import type { ComponentType } from 'react';
import type { Without } from '../Without';
import { type DialogOperations, useDialogs } from './useDialogs';

/** Gives a component the operations of `useDialogs`. */
export const DialogHoC = <Props extends object>(Component: ComponentType<Props & DialogOperations>) => {
  const WithDialogs = (props: Without<Props, keyof DialogOperations>) => (
    <Component {...(props as unknown as Props)} {...useDialogs()} />
  );
  return WithDialogs;
};
