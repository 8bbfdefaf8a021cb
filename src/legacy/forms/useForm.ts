/*
 * Joins the session of the surrounding form with what the store knows about it. The session
 * supplies the form's id and its `submit`; the flags are selected by that id, and the other
 * operations are dispatched as actions for it.
 */
import { useDispatch, useSelector } from '../model/storeBindings';
import { useFormSession } from './Form';
import { blur, change, reset, touch } from './formActions';
import {
  getSyncErrors,
  hasSubmitFailed,
  isAnyFieldTouched,
  isFormAsyncValidating,
  isFormPristine,
  isFormSubmitting,
  isFormValid,
} from './formSelectors';
import { FORM_ERROR } from './formState';

/** State and operations of the form around a component. */
export const useForm = () => {
  // `submit` comes from the session, not from an action, so `handleSubmit` can hand back whatever
  // it returns.
  const { form, submit } = useFormSession();
  const dispatch = useDispatch();
  // `error` covers the entry for the whole form alone, while `invalid` also counts field errors
  // and server errors. So `invalid` can be true with `error` undefined.
  return {
    form,
    anyTouched: useSelector((state) => isAnyFieldTouched(state, form)),
    asyncValidating: useSelector((state) => isFormAsyncValidating(state, form)),
    /** What is wrong with the form as a whole. */
    error: useSelector((state) => getSyncErrors(state, form).get(FORM_ERROR)),
    invalid: !useSelector((state) => isFormValid(state, form)),
    pristine: useSelector((state) => isFormPristine(state, form)),
    submitFailed: useSelector((state) => hasSubmitFailed(state, form)),
    submitting: useSelector((state) => isFormSubmitting(state, form)),

    /** Calls `onSubmit` once nothing is wrong. */
    handleSubmit: () => submit(),
    blur: (field: string) => dispatch(blur(form, field)),
    // Goes straight to the store: a field's `normalize` and `onChange` are not applied, nor is the
    // session told through `fieldEdited`.
    change: (field: string, value: unknown) => dispatch(change(form, field, value)),
    // Restores the initial values but leaves a submission under way marked as such.
    reset: () => dispatch(reset(form)),
    touch: (...fields: string[]) => dispatch(touch(form, ...fields)),
  };
};
