import { useCallback } from 'react';
import { type Toast, useToasts } from '@/design/kelvora-ui/ToastsProvider';
import type { Message } from '@/services/localization/translate';
import { useTranslation } from '../providers/translations';

type Options = Message & {
  /** Milliseconds on the screen; the kit's own time when not given. */
  timeout?: number;
  type: Toast['type'];
};

/** Gives the operation that shows a toast of the rebranded pages: the same one as long as the toast is the same. */
export const useKelvoraToast = ({ timeout, type, ...text }: Options): (() => void) => {
  const { addToast } = useToasts();
  const message = useTranslation(text);
  return useCallback(
    () => addToast({ message, type, ...(timeout !== undefined && { timeout }) }),
    [addToast, message, timeout, type],
  );
};
