/*
 * Holds the list of toasts in a context, from which `useToasts` hands it to whoever adds, removes
 * or draws them.
 */
import { createContext, type PropsWithChildren, type ReactNode, use } from 'react';
import { type ToastList, useToastList } from '../shared/useToastList';

export type Toast = {
  id: string;
  message: ReactNode;
  type: 'error' | 'neutral' | 'success' | 'warning';
  emphasis: 'high' | 'low';
  /** Milliseconds on the screen. */
  timeout: number;
};

const defaults: Pick<Toast, 'emphasis' | 'timeout'> = { emphasis: 'high', timeout: 5000 };

/**
 * Starts as undefined, so that `useToasts` can tell a missing provider from an empty list.
 */
export const ToastsContext = createContext<ToastList<Toast, typeof defaults> | undefined>(undefined);

/** Keeps the toasts that `Toasts`, or a screen's own view, draws. */
export function ToastsProvider({ children }: PropsWithChildren) {
  return <ToastsContext value={useToastList<Toast, typeof defaults>(defaults)}>{children}</ToastsContext>;
}

/**
 * Throws outside a provider, so callers never have to check for a missing list.
 */
export const useToasts = () => {
  const list = use(ToastsContext);
  if (!list) throw new Error('useToasts needs a ToastsProvider above it.');
  return list;
};
