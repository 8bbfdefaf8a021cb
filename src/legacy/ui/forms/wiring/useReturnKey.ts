import { keyboard } from '@/device/keyboard';
import type { FormName } from '../../../constants/forms';
import { type ReturnKeyType, returnKeyTypes } from '../../../constants/inputTypes';
import { blur } from '../../../forms/formActions';
import { isFieldAsyncValidating } from '../../../forms/formSelectors';
import { submit } from '../../../forms/submit';
import { useStore } from '../../../model/storeBindings';

type Options = { autoSubmit: boolean; form: FormName; name: string; returnKeyType: ReturnKeyType };

/** Gives what the return key of a text field does. `proceed` is called where it doesn't send the form. */
export const useReturnKey = ({ autoSubmit, form, name, returnKeyType }: Options) => {
  const { dispatch, getState } = useStore();
  return async (proceed: () => void) => {
    if (returnKeyType !== returnKeyTypes.NEXT) keyboard.dismiss();
    if (autoSubmit && !isFieldAsyncValidating(getState(), form, name)) {
      dispatch(blur(form, name));
      await dispatch(submit(form));
    } else {
      proceed();
    }
  };
};
