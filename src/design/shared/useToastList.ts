import { useEffect, useState } from 'react';
import { cryptography } from '@/device/cryptography';

type Listed = { id: string; timeout: number };

export type ToastList<Toast extends Listed> = {
  toasts: readonly Toast[];
  addToast: (toast: Omit<Toast, 'id'>) => void;
  removeToast: (id: string) => void;
};

/** Toasts in the order of their adding. Each goes when its time is up, whether it was seen or not. */
export const useToastList = <Toast extends Listed>(): ToastList<Toast> => {
  const [toasts, setToasts] = useState<readonly Toast[]>([]);
  // Effects depend on the operations, so they stay the same for good.
  const [{ timers, ...operations }] = useState(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const removeToast = (id: string) => setToasts((list) => list.filter((toast) => toast.id !== id));
    const addToast = (toast: Omit<Toast, 'id'>) => {
      const added = { ...toast, id: cryptography.uuid() } as Toast;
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
