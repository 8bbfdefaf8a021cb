import type { FieldValidationError } from '../constants/fieldErrors';
import type { AsyncCheck, FormErrors } from './formState';

const PREFIX = 'form:';

/** What users type stays out of logs and crash reports: of these actions nothing but the type may be told. */
export const isFormAction = ({ type }: { type?: unknown }): boolean =>
  typeof type === 'string' && type.startsWith(PREFIX);

export const formActionTypes = {
  ASYNC_VALIDATION_STARTED: `${PREFIX}ASYNC_VALIDATION_STARTED`,
  ASYNC_VALIDATION_STOPPED: `${PREFIX}ASYNC_VALIDATION_STOPPED`,
  BLURRED: `${PREFIX}BLURRED`,
  CHANGED: `${PREFIX}CHANGED`,
  DESTROYED: `${PREFIX}DESTROYED`,
  FIELD_UNREGISTERED: `${PREFIX}FIELD_UNREGISTERED`,
  FOCUSED: `${PREFIX}FOCUSED`,
  INITIALIZED: `${PREFIX}INITIALIZED`,
  RESET: `${PREFIX}RESET`,
  SUBMIT_STARTED: `${PREFIX}SUBMIT_STARTED`,
  SUBMIT_STOPPED: `${PREFIX}SUBMIT_STOPPED`,
  SYNC_ERRORS_SET: `${PREFIX}SYNC_ERRORS_SET`,
  TOUCHED: `${PREFIX}TOUCHED`,
  UNTOUCHED: `${PREFIX}UNTOUCHED`,
} as const;

const types = formActionTypes;

/** Gives the form these values to begin with, and forgets all that has happened in it. */
export const initialize = (form: string, values?: object) => ({ type: types.INITIALIZED, payload: { form, values } });

/** Back to the initial values. */
export const reset = (form: string) => ({ type: types.RESET, payload: { form } });

export const destroy = (form: string) => ({ type: types.DESTROYED, payload: { form } });

export const change = (form: string, field: string, value: unknown) => ({
  type: types.CHANGED,
  payload: { form, field, value },
});

export const focus = (form: string, field: string) => ({ type: types.FOCUSED, payload: { form, field } });

export const blur = (form: string, field: string) => ({ type: types.BLURRED, payload: { form, field } });

export const touch = (form: string, ...fields: string[]) => ({ type: types.TOUCHED, payload: { form, fields } });

export const untouch = (form: string, ...fields: string[]) => ({ type: types.UNTOUCHED, payload: { form, fields } });

/** Forgets what was found wrong with a field that is no longer shown; its value stays. */
export const unregisterField = (form: string, field: string) => ({
  type: types.FIELD_UNREGISTERED,
  payload: { form, field },
});

export const setSyncErrors = (form: string, errors: FormErrors) => ({
  type: types.SYNC_ERRORS_SET,
  payload: { form, errors },
});

/** Shows that the server is being asked about a field. A later check of the field takes the place of this one. */
export const startAsyncValidation = (form: string, field: string, check: AsyncCheck) => ({
  type: types.ASYNC_VALIDATION_STARTED,
  payload: { form, field, check },
});

/** Brings the verdict of the very check that was started, unless nobody waits for it any more. */
export const stopAsyncValidation = (form: string, field: string, check: AsyncCheck, error?: FieldValidationError) => ({
  type: types.ASYNC_VALIDATION_STOPPED,
  payload: { form, field, check, error },
});

export const startSubmit = (form: string) => ({ type: types.SUBMIT_STARTED, payload: { form } });

export const stopSubmit = (form: string, { failed }: { failed: boolean }) => ({
  type: types.SUBMIT_STOPPED,
  payload: { form, failed },
});
