import { type FieldValidationError, VALIDATION_NETWORK_ERROR } from '../constants/fieldErrors';
import { createThunk } from '../model/createThunk';
import { startAsyncValidation, stopAsyncValidation } from './formActions';
import { getAsyncErrors, getFieldValue } from './formSelectors';
import type { FormErrors } from './formState';

export type FieldErrors = Readonly<Record<string, FieldValidationError | undefined>>;

type Check = {
  form: string;
  field: string;
  /** Shows the form as being validated, but not the field. */
  inBackground?: boolean;
  /** Asks the server. May give the errors or fail with them; only the field's own entry counts. */
  ask: (value: unknown, asyncErrors: FormErrors) => Promise<FieldErrors | undefined>;
};

const hasErrors = (failure: unknown): failure is FieldErrors =>
  typeof failure === 'object' && failure !== null && !(failure instanceof Error);

/** Has the server judge a field's value and keeps the verdict as the field's error. Never fails. */
export const checkField = createThunk(
  ({ ask, field, form, inBackground = false }: Check) =>
    async ({ dispatch, getState }) => {
      const value = getFieldValue(getState(), form, field);
      const check = { inBackground, value };
      dispatch(startAsyncValidation(form, field, check));
      const errors = await Promise.resolve()
        .then(() => ask(value, getAsyncErrors(getState(), form)))
        .catch((failure: unknown) => (hasErrors(failure) ? failure : { [field]: VALIDATION_NETWORK_ERROR }));
      dispatch(stopAsyncValidation(form, field, check, errors?.[field]));
    },
)();
