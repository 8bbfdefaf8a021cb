import { fromJS, List, Map, type MapOf, Set } from 'immutable';
import type { FieldValidationError } from '../constants/fieldErrors';

export type FormValues = Map<string, unknown>;

/** By field name; what is wrong with the form as a whole stands under `FORM_ERROR`. */
export type FormErrors = Map<string, FieldValidationError>;

export const FORM_ERROR = '_error';

export type FormState = MapOf<{
  initialValues: FormValues;
  values: FormValues;
  /** The field that has the focus. */
  active: string | undefined;
  visited: Set<string>;
  /** Fields that were left, or that a submission has marked. */
  touched: Set<string>;
  syncErrors: FormErrors;
  asyncErrors: FormErrors;
  /** What the server is being asked about: a field, or (true) the form. Several checks may run at once. */
  asyncValidating: List<string | true>;
  submitting: boolean;
  /** Whether the last submission failed. */
  submitFailed: boolean;
}>;

/** A form stands here from its first showing until it is destroyed. */
export type FormsState = Map<string, FormState>;

export const createFormState = (initialValues: FormValues): FormState =>
  Map({
    initialValues,
    values: initialValues,
    active: undefined as string | undefined,
    visited: Set<string>(),
    touched: Set<string>(),
    syncErrors: Map() as FormErrors,
    asyncErrors: Map() as FormErrors,
    asyncValidating: List<string | true>(),
    submitting: false as boolean,
    submitFailed: false as boolean,
  });

/** A dot in a field's name leads into a nested value. */
export const pathOf = (field: string): string[] => field.split('.');

/** Turns plain records and lists into persistent ones, however deep. */
export const toFormValues = (values: object = {}): FormValues => Map(fromJS(values) as FormValues);
