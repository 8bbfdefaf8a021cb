import { fromJS, Map as ImmutableMap, is } from 'immutable';
import type { FieldValidationError } from '../constants/fieldErrors';
import type { FormName } from '../constants/forms';
import type { StoreApi } from '../model/Dispatch';
import { checkField, type FieldErrors } from './checkField';
import { delayCalls } from './delayCalls';
import { destroy, setSyncErrors, startSubmit, stopSubmit, touch, unregisterField } from './formActions';
import { getAsyncErrors, getFormValues, getSyncErrors } from './formSelectors';
import { FORM_ERROR, type FormErrors, type FormValues, pathOf } from './formState';
import { offerSubmission } from './submit';

/** What the form's owner knows besides the values; handed to every validator. */
export type FormProps = Readonly<Record<string, unknown>>;

export type FieldValidator = (
  value: unknown,
  values: FormValues,
  props: FormProps,
  field: string,
) => FieldValidationError | undefined;

export type FieldRules = { validate?: FieldValidator | readonly FieldValidator[] };

export type FormOptions = {
  /** Finds errors by field name, or under `FORM_ERROR` what is wrong with the whole. */
  validate?: (values: FormValues, props: FormProps) => FieldErrors | undefined;
  /** Asks the server about a field. Gives the errors that it finds or fails with them; only the field's own one counts. */
  asyncValidate?: (change: {
    fieldName: string;
    props: FormProps;
    values: FormValues;
  }) => Promise<FieldErrors | undefined>;
  /** The fields whose changes are checked with the server. */
  asyncChangeFields?: readonly string[];
  props?: FormProps;
  onSubmit?: (values: FormValues) => unknown;
  /** Called in place of `onSubmit` when something is wrong. */
  onSubmitFail?: (errors: FormErrors) => void;
  /** Keeps values and all for the next screen of the same form. */
  destroyOnUnmount?: boolean;
  /** Forgets the errors of a field that goes, although the form stays. */
  forceUnregisterOnUnmount?: boolean;
};

/** How long a user must pause before the server is asked. */
const ASYNC_VALIDATION_DELAY = 500;

/**
 * A form while it is on screen: knows the drawn fields, and validates and submits them. `onRulesChange` is called when a
 * field comes, goes or gets other rules.
 */
export const createFormSession = ({ dispatch, getState }: StoreApi, form: FormName, onRulesChange: () => void) => {
  let options: FormOptions = {};
  let submission: Promise<void> | undefined;
  let isOpen = false;
  /** Several inputs, such as radio buttons, may share a name. */
  const fields = new Map<string, Set<FieldRules>>();

  const findError = (field: string, values: FormValues): FieldValidationError | undefined => {
    for (const rules of fields.get(field) ?? []) {
      for (const validate of [rules.validate ?? []].flat()) {
        const error = validate(values.getIn(pathOf(field)), values, options.props ?? {}, field);
        if (error) return error;
      }
    }
    return undefined;
  };

  const validate = (): FormErrors => {
    const values = getFormValues(getState(), form);
    const ofForm = options.validate?.(values, options.props ?? {}) ?? {};
    const errors: FormErrors = ImmutableMap(
      [...fields.keys(), FORM_ERROR].flatMap((field) => {
        const error = findError(field, values) ?? ofForm[field];
        return error ? [[field, error] as const] : [];
      }),
    );
    if (!is(fromJS(errors.toObject()), fromJS(getSyncErrors(getState(), form).toObject()))) {
      dispatch(setSyncErrors(form, errors));
    }
    return errors;
  };

  const checks = delayCalls(async (field) => {
    const { asyncValidate, props } = options;
    if (!asyncValidate || validate().has(field)) return;
    const ask = (_: unknown, asyncErrors: FormErrors) =>
      asyncValidate({ fieldName: field, props: { ...props, asyncErrors }, values: getFormValues(getState(), form) });
    await dispatch(checkField({ ask, field, form }));
  }, ASYNC_VALIDATION_DELAY);

  const run = async () => {
    dispatch(touch(form, ...fields.keys()));
    if (validate().isEmpty()) await checks.settle();
    // Whoever leaves while the server is still being asked doesn't want to send any more.
    if (!isOpen) return;
    const errors = getAsyncErrors(getState(), form)
      .filter((_, field) => fields.has(field))
      .merge(validate());
    if (!errors.isEmpty()) {
      dispatch(stopSubmit(form, { failed: true }));
      options.onSubmitFail?.(errors);
      return;
    }
    let failed = true;
    dispatch(startSubmit(form));
    try {
      await options.onSubmit?.(getFormValues(getState(), form));
      failed = false;
    } finally {
      dispatch(stopSubmit(form, { failed }));
    }
  };

  /** The drawn fields are checked, all values are sent. While a submission runs, a further one joins it. */
  const submit = (): Promise<void> => {
    submission ??= run().finally(() => {
      submission = undefined;
    });
    return submission;
  };

  return {
    form,
    submit,
    validate,

    configure: (current: FormOptions) => {
      options = current;
    },

    /** Gives the way to close it. */
    open: () => {
      const withdraw = offerSubmission({ form, submission: submit });
      isOpen = true;
      return () => {
        isOpen = false;
        withdraw();
        checks.cancel();
        if (options.destroyOnUnmount !== false) dispatch(destroy(form));
      };
    },

    /** Gives the way to remove it. */
    addField: (field: string, rules: FieldRules) => {
      const inputs = fields.get(field) ?? new Set();
      fields.set(field, inputs.add(rules));
      onRulesChange();
      return () => {
        inputs.delete(rules);
        if (inputs.size === 0) fields.delete(field);
        onRulesChange();
      };
    },

    /** An input of the field is gone for good. */
    inputClosed: (field: string) => {
      const isForgotten = options.destroyOnUnmount !== false || options.forceUnregisterOnUnmount;
      if (isForgotten && !fields.get(field)?.size) dispatch(unregisterField(form, field));
    },

    /** A user, not the app itself, has changed the field. */
    fieldEdited: (field: string) => {
      if (options.asyncChangeFields?.includes(field)) checks.schedule(field);
    },
  };
};

export type FormSession = ReturnType<typeof createFormSession>;
