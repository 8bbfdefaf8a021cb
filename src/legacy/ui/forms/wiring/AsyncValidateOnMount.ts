/*
 * Runs one check when it mounts: it reads the field from the store, has `checkField` ask the
 * server and keep the errors, and then marks the field as touched. The two actions come from the
 * caller, so the same component serves any kind of field that the server can judge.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ApiResponse } from '../../../api/ApiResponse';
import type { FormName } from '../../../constants/forms';
import { checkField, type FieldErrors } from '../../../forms/checkField';
import { touch } from '../../../forms/formActions';
import { getFieldValue } from '../../../forms/formSelectors';
import type { FormErrors } from '../../../forms/formState';
import type { ThunkDescriptor } from '../../../model/createThunk';
import { useStore } from '../../../model/storeBindings';
import { isValidField } from '../../../utils/fieldFeedback';

type Question = {
  action: (value: string) => Promise<ApiResponse>;
  asyncErrors: FormErrors;
  fieldName: string;
  value: string;
};

type Props = {
  form: FormName;
  name: string;
  /** Turns the server's answer into errors, such as `asyncValidatePhone`. */
  asyncValidateAction: (question: Question) => Promise<FieldErrors>;
  /** Asks the server, such as `validatePhone`. */
  validateAction: (value: string) => ThunkDescriptor<ApiResponse>;
};

/** Has a field judged that is filled in already when its screen opens. Draws nothing. */
export const AsyncValidateOnMount = ({ asyncValidateAction, form, name, validateAction }: Props) => {
  const { dispatch, getState } = useStore();

  const check = useEffectEvent(async () => {
    const value = isValidField(getFieldValue(getState(), form, name));
    // An empty field is neither asked about nor touched.
    if (value === '') return;
    const action = (text: string) => dispatch(validateAction(text));
    // The errors so far come from `checkField`; the value is the one read above, already trimmed.
    const ask = (_: unknown, asyncErrors: FormErrors) =>
      asyncValidateAction({ action, asyncErrors, fieldName: name, value });
    await dispatch(checkField({ ask, field: name, form, inBackground: true }));
    // Waits for the check, so that the field doesn't count as touched before the verdict is in.
    dispatch(touch(form, name));
  });

  // The empty list ties the check to mounting, so later edits don't repeat it. `check` is an
  // effect event and must not be listed.
  useEffect(() => {
    check();
  }, []);

  return null;
};
