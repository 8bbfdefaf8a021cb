/*
 * Holds one list of toasts for everything below the provider and hands it out with the operations
 * that add and remove them. `useToasts` throws when no provider is above.
 */
import { createContext, type PropsWithChildren, type ReactNode, use } from 'react';
import { type ToastList, useToastList } from '../shared/useToastList';

export type Toast = {
  id: string;
  message: ReactNode;
  type: 'alert' | 'info' | 'success' | 'warning';
  /** Milliseconds on the screen. */
  timeout: number;
};

/**
 * Ten seconds, unless a toast brings its own time. Being listed here is also what lets callers
 * leave `timeout` out.
 */
const defaults: Pick<Toast, 'timeout'> = { timeout: 10000 };

const ToastsContext = createContext<ToastList<Toast, typeof defaults> | undefined>(undefined);

/** Keeps the toasts; the screens draw them themselves. */
export function ToastsProvider({ children }: PropsWithChildren) {
  return <ToastsContext value={useToastList<Toast, typeof defaults>(defaults)}>{children}</ToastsContext>;
}

export const useToasts = () => {
  const list = use(ToastsContext);
  if (!list) throw new Error('useToasts needs a ToastsProvider above it.');
  return list;
};
