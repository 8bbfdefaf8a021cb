import { useToasts } from '@/design/kelvora-ui/ToastsProvider';
import { createToastHook } from './createToastHook';

/** Toasts of the rebranded pages. */
export const useKelvoraToast = createToastHook(useToasts);
