import { useEffect, useState } from 'react';
import { cryptography } from '@/device/cryptography';

type Listed = { id: string; timeout: number };

/** What a toast is added with: it gets its id here, and the fields that have a default may be left out. */
export type NewToast<Toast extends Listed, Defaults> = Omit<Toast, 'id' | keyof Defaults> & Partial<Defaults>;

export type ToastList<Toast extends Listed, Defaults> = {
  /** In the order of their adding. */
  toasts: readonly Toast[];
  addToast: (toast: NewToast<Toast, Defaults>) => void;
  removeToast: (id: string) => void;
};

/** Toasts that each go when their time is up, whether they were seen or not. */
export const useToastList = <Toast extends Listed, Defaults extends Partial<Toast>>(
  defaults: Defaults,
): ToastList<Toast, Defaults> => {
  const [toasts, setToasts] = useState<readonly Toast[]>([]);
  // Effects depend on the operations, so they stay the same for good.
  const [{ timers, ...operations }] = useState(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    // Most toasts were closed before their time is up. The same list then spares all who use it a redraw.
    const removeToast = (id: string) =>
      setToasts((list) => (list.some((toast) => toast.id === id) ? list.filter((toast) => toast.id !== id) : list));
    const addToast = (toast: NewToast<Toast, Defaults>) => {
      const added = { ...defaults, ...toast, id: cryptography.uuid() } as unknown as Toast;
      setToasts((list) => [...list, added]);
      const timer = setTimeout(() => {
        timers.delete(timer);
        removeToast(added.id);
      }, added.timeout);
      timers.add(timer);
    };
    return { timers, addToast, removeToast };
  });
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return { toasts, ...operations };
};
