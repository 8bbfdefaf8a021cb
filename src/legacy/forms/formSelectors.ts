import { is, Map } from 'immutable';
import type { FieldValidationError } from '../constants/fieldErrors';
import { type FormErrors, type FormState, type FormsState, type FormValues, pathOf } from './formState';

type State = { get(slice: 'form'): FormsState };

const formOf = (state: State, form: string): FormState | undefined => state.get('form').get(form);

const noValues: FormValues = Map();
const noErrors: FormErrors = Map();

export const hasForm = (state: State, form: string): boolean => state.get('form').has(form);

export const getFormValues = (state: State, form: string): FormValues => formOf(state, form)?.get('values') ?? noValues;

export const getInitialFormValues = (state: State, form: string): FormValues =>
  formOf(state, form)?.get('initialValues') ?? noValues;

export const getFieldValue = (state: State, form: string, field: string): unknown =>
  getFormValues(state, form).getIn(pathOf(field));

export const getSyncErrors = (state: State, form: string): FormErrors =>
  formOf(state, form)?.get('syncErrors') ?? noErrors;

export const getAsyncErrors = (state: State, form: string): FormErrors =>
  formOf(state, form)?.get('asyncErrors') ?? noErrors;

/** What the form itself finds wrong comes before what the server said. */
export const getFieldError = (state: State, form: string, field: string): FieldValidationError | undefined =>
  getSyncErrors(state, form).get(field) ?? getAsyncErrors(state, form).get(field);

export const isFormValid = (state: State, form: string): boolean =>
  getSyncErrors(state, form).isEmpty() && getAsyncErrors(state, form).isEmpty();

const withoutBlanks = (values: FormValues): FormValues =>
  values.filter((value) => value !== undefined && value !== null && value !== '');

/** A field that was emptied again counts like one that never had a value. */
export const isFormPristine = (state: State, form: string): boolean => {
  const [values, initialValues] = [getFormValues(state, form), getInitialFormValues(state, form)];
  return values === initialValues || is(withoutBlanks(values), withoutBlanks(initialValues));
};

export const isFormSubmitting = (state: State, form: string): boolean => !!formOf(state, form)?.get('submitting');

/** Whether the last submission failed. */
export const hasSubmitFailed = (state: State, form: string): boolean => !!formOf(state, form)?.get('submitFailed');

export const isAnyFieldTouched = (state: State, form: string): boolean =>
  !(formOf(state, form)?.get('touched').isEmpty() ?? true);

/** Whether the server is being asked about the form or any field of it. */
export const isFormAsyncValidating = (state: State, form: string): boolean =>
  !(formOf(state, form)?.get('asyncValidating').isEmpty() ?? true);

export const isFieldAsyncValidating = (state: State, form: string, field: string): boolean =>
  formOf(state, form)?.get('asyncValidating').get(field)?.inBackground === false;

/** Initial values pass. What was entered since, by the user or by the app itself, the server has to be asked about. */
export const isFieldJudged = (state: State, form: string, field: string): boolean => {
  const initialValue = getInitialFormValues(state, form).getIn(pathOf(field));
  const good = formOf(state, form)?.get('askedValues').get(field, initialValue);
  return is(getFieldValue(state, form, field), good);
};

export const isFieldActive = (state: State, form: string, field: string): boolean =>
  formOf(state, form)?.get('active') === field;

/** Whether the field has had the focus. */
export const isFieldVisited = (state: State, form: string, field: string): boolean =>
  !!formOf(state, form)?.get('visited').has(field);

/** Whether the field was left, or marked by a submission. */
export const isFieldTouched = (state: State, form: string, field: string): boolean =>
  !!formOf(state, form)?.get('touched').has(field);
