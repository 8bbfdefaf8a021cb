/*
 * Gathers a field's state from the store by form id and field name, through one selector for each
 * fact. It takes both names as arguments and needs no form session.
 */
import { useSelector } from '../model/storeBindings';
import {
  getFieldError,
  hasSubmitFailed,
  isFieldActive,
  isFieldAsyncValidating,
  isFieldTouched,
  isFieldVisited,
  isFormSubmitting,
} from './formSelectors';

/** What the store knows about a field besides its value. Works inside and outside of the form. */
export const useFieldMeta = (form: string, field: string) => {
  // Read once for both `error` and `invalid`, so the two can't disagree. A sync error hides the
  // server's.
  const error = useSelector((state) => getFieldError(state, form, field));
  return {
    active: useSelector((state) => isFieldActive(state, form, field)),
    asyncValidating: useSelector((state) => isFieldAsyncValidating(state, form, field)),
    error,
    invalid: error !== undefined,
    submitFailed: useSelector((state) => hasSubmitFailed(state, form)),
    submitting: useSelector((state) => isFormSubmitting(state, form)),
    touched: useSelector((state) => isFieldTouched(state, form, field)),
    visited: useSelector((state) => isFieldVisited(state, form, field)),
  };
};

/**
 * Follows the returned object, so a new entry there appears here too.
 */
export type FieldMeta = ReturnType<typeof useFieldMeta>;
