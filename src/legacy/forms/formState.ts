import { fromJS, Map, type MapOf, Set } from 'immutable';
import type { FieldValidationError } from '../constants/fieldErrors';

export type FormValues = Map<string, unknown>;

/** By field name; what is wrong with the form as a whole stands under `FORM_ERROR`. */
export type FormErrors = Map<string, FieldValidationError>;

export const FORM_ERROR = '_error';

export type AsyncCheck = {
  /** The text in question. Once the field holds another one, nobody waits for the answer any more. */
  value: unknown;
  /** Shows the form as being validated, but not the field. */
  inBackground: boolean;
};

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
  /** What the server was last asked about, by field; undefined once the field has changed. */
  askedValues: Map<string, unknown>;
  /** What the server is being asked about, by field. */
  asyncValidating: Map<string, AsyncCheck>;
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
    askedValues: Map<string, unknown>(),
    asyncValidating: Map<string, AsyncCheck>(),
    submitting: false as boolean,
    submitFailed: false as boolean,
  });

/** A dot in a field's name leads into a nested value. */
export const pathOf = (field: string): string[] => field.split('.');

/** Turns plain records and lists into persistent ones, however deep. */
export const toFormValues = (values: object = {}): FormValues => Map(fromJS(values) as FormValues);
