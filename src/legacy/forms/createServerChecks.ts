import { VALIDATION_NETWORK_ERROR } from '../constants/fieldErrors';
import type { FormName } from '../constants/forms';
import type { LegacyStore } from '../model/createStore';
import { checkField, type FieldErrors } from './checkField';
import { getAsyncErrors, getFormValues, isFieldJudged, isFormAsyncValidating } from './formSelectors';
import type { FormErrors, FormValues } from './formState';

/** What the form's owner knows besides the values; handed to every validator. */
export type FormProps = Readonly<Record<string, unknown>>;

export type ServerRules = {
  /** Asks the server about a field. Gives the errors that it finds or fails with them; only the field's own one counts. */
  asyncValidate?: (change: {
    fieldName: string;
    props: FormProps;
    values: FormValues;
  }) => Promise<FieldErrors | undefined>;
  /** The fields that the server is asked about. */
  asyncChangeFields?: readonly string[];
  props?: FormProps;
};

export type FormStore = Pick<LegacyStore, 'dispatch' | 'getState' | 'subscribe'>;

type Owner = {
  form: FormName;
  getRules: () => ServerRules;
  isDrawn: (field: string) => boolean;
  /** Tells what is wrong already; the server isn't asked about that. */
  validate: () => FormErrors;
};

/** How long a user must pause before the server is asked. */
const DELAY = 500;

/** Has the server judge the fields of a drawn form: after a change, and at the latest before the form is sent. */
export const createServerChecks = (
  { dispatch, getState, subscribe }: FormStore,
  { form, getRules, isDrawn, validate }: Owner,
) => {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  const cancel = () => {
    for (const timer of timers.values()) clearTimeout(timer);
  };

  const check = (field: string) => {
    const { asyncValidate, props } = getRules();
    if (!asyncValidate || validate().has(field)) return;
    const ask = (_: unknown, asyncErrors: FormErrors) =>
      asyncValidate({ fieldName: field, props: { ...props, asyncErrors }, values: getFormValues(getState(), form) });
    dispatch(checkField({ ask, field, form }));
  };

  const checkIfNew = (field: string) => {
    if (isDrawn(field) && !isFieldJudged(getState(), form, field)) check(field);
  };

  const checkAgainIfUnanswered = (field: string) => {
    const error = getAsyncErrors(getState(), form).get(field);
    if (isDrawn(field) && error?.id === VALIDATION_NETWORK_ERROR.id) check(field);
  };

  return {
    cancel,

    /** The user is about to change the field. */
    fieldEdited: (field: string) => {
      if (!getRules().asyncChangeFields?.includes(field)) return;
      clearTimeout(timers.get(field));
      timers.set(
        field,
        setTimeout(() => checkIfNew(field), DELAY),
      );
    },

    /** Asks at once what has to be asked, and ends with the last answer or when nobody waits for it any more. */
    settle: (isAwaited: () => boolean) =>
      new Promise<void>((resolve) => {
        const look = () => {
          if (isAwaited()) {
            cancel();
            getRules().asyncChangeFields?.forEach(checkIfNew);
            if (isFormAsyncValidating(getState(), form)) return;
          }
          stop();
          resolve();
        };
        getRules().asyncChangeFields?.forEach(checkAgainIfUnanswered);
        const stop = subscribe(look);
        look();
      }),
  };
};
