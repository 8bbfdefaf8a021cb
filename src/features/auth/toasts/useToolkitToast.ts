import { useToasts } from '@/design/ui-toolkit/ToastsProvider';
import { createToastHook } from './createToastHook';

/** Toasts of the classic pages. */
export const useToolkitToast = createToastHook(useToasts);
