import { createContext, type PropsWithChildren, type ReactNode, use } from 'react';
import { useToastList } from '../shared/useToastList';

export type Toast = {
  id: string;
  message: ReactNode;
  type: 'error' | 'neutral' | 'success' | 'warning';
  emphasis: 'high' | 'low';
  /** Milliseconds on the screen. */
  timeout: number;
};

/** What is left out takes its default; fields of the caller's own stay with the toast. */
export type NewToast = Omit<Toast, 'id' | 'emphasis' | 'timeout'> & Partial<Pick<Toast, 'emphasis' | 'timeout'>>;

type Toasts = {
  /** In the order of their adding. */
  toasts: readonly Toast[];
  addToast: (toast: NewToast) => void;
  removeToast: (id: string) => void;
};

export const ToastsContext = createContext<Toasts | undefined>(undefined);

export function ToastsProvider({ children }: PropsWithChildren) {
  const { addToast, ...list } = useToastList<Toast>();
  const add = (toast: NewToast) => addToast({ emphasis: 'high', timeout: 5000, ...toast });
  return <ToastsContext value={{ ...list, addToast: add }}>{children}</ToastsContext>;
}

export const useToasts = (): Toasts => {
  const toasts = use(ToastsContext);
  if (!toasts) throw new Error('useToasts must be used within a ToastsProvider.');
  return toasts;
};
