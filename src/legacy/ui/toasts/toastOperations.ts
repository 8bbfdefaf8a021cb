import { cryptography } from '@/device/cryptography';
import { createThunk } from '../../model/createThunk';
import type { RootState } from '../../model/RootState';
import {
  type ContextualType,
  contextualTypes,
  defaultTimeouts,
  TOAST_ADDED,
  TOAST_REMOVED,
  toastsExpire,
} from '../../model/slices/toasts';
import type { TextValues } from '../typography/TranslationHoC';

export type NewToast = {
  /** Whether the toast goes by itself after `timeout` milliseconds. */
  expire?: boolean;
  id?: string;
  isClosable?: boolean;
  /** The id of the text. */
  message: string;
  /** What the text's placeholders stand for. */
  replacements?: TextValues;
  timeout?: number;
};

export const toastsSelector = () => (state: RootState) => state.get('ui').get('toasts');

export const removeToast = (id: string) => ({ type: TOAST_REMOVED, payload: { id } });

export const addToast = createThunk((toast: NewToast & { type: ContextualType }) => async ({ dispatch, getState }) => {
  const { expire = toastsExpire[toast.type], id = cryptography.uuid() } = toast;
  const timeout = toast.timeout || defaultTimeouts[toast.type];
  const action = {
    type: TOAST_ADDED,
    // Whoever can't wait for a toast to go must be able to close it.
    payload: { ...toast, expire, id, isClosable: toast.isClosable || !expire, timeout },
  };
  await dispatch(action);
  if (expire) {
    const find = () => toastsSelector()(getState()).get(id);
    const added = find();
    setTimeout(() => {
      // By now another one may stand under the same id.
      if (added && find() === added) dispatch(removeToast(id));
    }, timeout);
  }
  return action;
})();

const adderOf = (type: ContextualType) => (toast: NewToast) => addToast({ ...toast, type });

/** Each takes a text's id: `dispatch(addSuccessToast({ message: 'toasts.phones.change.success.generic' }))`. */
export const addAlertToast = adderOf(contextualTypes.ALERT);
export const addInfoToast = adderOf(contextualTypes.INFO);
export const addSuccessToast = adderOf(contextualTypes.SUCCESS);
export const addWarningToast = adderOf(contextualTypes.WARNING);
