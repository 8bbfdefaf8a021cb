import { useDispatch } from '../../model/storeBindings';
import { addAlertToast, addInfoToast, addSuccessToast, addWarningToast, type NewToast } from './toastOperations';

/** The adders of toasts, each of which settles once the toast is there. */
export const useToasts = () => {
  const dispatch = useDispatch();
  return {
    addAlertToast: (toast: NewToast) => dispatch(addAlertToast(toast)),
    addInfoToast: (toast: NewToast) => dispatch(addInfoToast(toast)),
    addSuccessToast: (toast: NewToast) => dispatch(addSuccessToast(toast)),
    addWarningToast: (toast: NewToast) => dispatch(addWarningToast(toast)),
  };
};

export type ToastAdders = ReturnType<typeof useToasts>;
