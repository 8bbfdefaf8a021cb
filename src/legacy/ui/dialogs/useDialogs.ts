import {
  setDialogCurrentStep,
  setDialogLoading,
  setDialogPreviousStep,
  setDialogState,
} from '../../model/slices/dialog';
import { useDispatch } from '../../model/storeBindings';

/**
 * Opens, steps and closes dialogs by their ids. A dialog that is not the open one takes no orders, and none opens while
 * another is. What each gives settles once the store has changed.
 */
export const useDialogs = () => {
  const dispatch = useDispatch();
  return {
    openDialog: (id: string, step?: string) => dispatch(setDialogState({ id, open: true, step })),
    closeDialog: (id: string) => dispatch(setDialogState({ id, open: false })),
    setDialogCurrentStep: (id: string, step: string) => dispatch(setDialogCurrentStep({ id, step })),
    setDialogPreviousStep: (id: string, step: string) => dispatch(setDialogPreviousStep({ id, step })),
    setDialogLoading: (id: string) => dispatch(setDialogLoading({ id, loading: true })),
    unsetDialogLoading: (id: string) => dispatch(setDialogLoading({ id, loading: false })),
  };
};

export type DialogOperations = ReturnType<typeof useDialogs>;
