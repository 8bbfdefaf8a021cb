import { fromJS, Map as ImmutableMap, is } from 'immutable';
import type { FieldValidationError } from '../constants/fieldErrors';
import type { FormName } from '../constants/forms';
import type { FieldErrors } from './checkField';
import { createServerChecks, type FormProps, type FormStore, type ServerRules } from './createServerChecks';
import { destroy, setSyncErrors, startSubmit, stopSubmit, touch, unregisterField } from './formActions';
import { getAsyncErrors, getFormValues, getSyncErrors } from './formSelectors';
import { FORM_ERROR, type FormErrors, type FormValues, pathOf } from './formState';
import { isInFront, offerSubmission } from './submit';

export type FieldValidator = (
  value: unknown,
  values: FormValues,
  props: FormProps,
  field: string,
) => FieldValidationError | undefined;

export type FieldRules = { validate?: FieldValidator | readonly FieldValidator[] };

export type FormOptions = ServerRules & {
  /** Finds errors by field name, or under `FORM_ERROR` what is wrong with the whole. */
  validate?: (values: FormValues, props: FormProps) => FieldErrors | undefined;
  onSubmit?: (values: FormValues) => unknown;
  /** Called in place of `onSubmit` when something is wrong. */
  onSubmitFail?: (errors: FormErrors) => void;
  /** Keeps values and all for the next screen of the same form. */
  destroyOnUnmount?: boolean;
  /** Forgets the errors of a field that goes, although the form stays. */
  forceUnregisterOnUnmount?: boolean;
};

/**
 * A form while it is on screen: knows the drawn fields, and validates and submits them. `onRulesChange` is called when a
 * field comes, goes or gets other rules.
 */
export const createFormSession = (store: FormStore, form: FormName, onRulesChange: () => void) => {
  const { dispatch, getState } = store;
  let options: FormOptions = {};
  let submission: Promise<void> | undefined;
  let isOpen = false;
  /** Whoever goes on typing while the server is still being asked doesn't want to send yet. */
  let isSubmissionWanted = false;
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
    const isKnown = is(fromJS(errors.toObject()), fromJS(getSyncErrors(getState(), form).toObject()));
    if (!isKnown && isInFront(drawn)) dispatch(setSyncErrors(form, errors));
    return errors;
  };

  const checks = createServerChecks(store, {
    form,
    getRules: () => options,
    isDrawn: (field) => fields.has(field),
    validate,
  });

  const canSubmit = () => isOpen && isSubmissionWanted;

  const run = async () => {
    // A listener of a field may submit before the store has heard of the change.
    await Promise.resolve();
    dispatch(touch(form, ...fields.keys()));
    if (validate().isEmpty()) await checks.settle(canSubmit);
    if (!canSubmit()) return;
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
    isSubmissionWanted = true;
    submission ??= run().finally(() => {
      submission = undefined;
    });
    return submission;
  };

  const drawn = { form, submit };

  return {
    form,
    submit,
    validate,

    configure: (current: FormOptions) => {
      options = current;
    },

    /** Gives the way to close it. */
    open: () => {
      const withdraw = offerSubmission(drawn);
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

    /** A user, not the app itself, is about to change the field. */
    fieldEdited: (field: string) => {
      isSubmissionWanted = false;
      checks.fieldEdited(field);
    },
  };
};

export type FormSession = ReturnType<typeof createFormSession>;
