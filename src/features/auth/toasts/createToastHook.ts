import { useCallback } from 'react';
import type { Message } from '@/services/localization/translate';
import { useTranslation } from '../providers/translations';

type ToastOptions<Type> = Message & {
  /** Milliseconds on the screen; the kit's own time when not given. */
  timeout?: number;
  type: Type;
};

type Kit<Type> = () => { addToast: (toast: { message: string; timeout?: number; type: Type }) => void };

/** The hook gives the operation that shows a toast of that kit: the same one as long as the toast is the same. */
export const createToastHook = <Type>(useToasts: Kit<Type>) =>
  function useTranslatedToast({ timeout, type, ...text }: ToastOptions<Type>): () => void {
    const { addToast } = useToasts();
    const message = useTranslation(text);
    return useCallback(
      () => addToast({ message, type, ...(timeout !== undefined && { timeout }) }),
      [addToast, message, timeout, type],
    );
  };
