/*
 * Keeps the state of the forms in one persistent map, an entry for each form id. Initializing is
 * what creates an entry; the handlers wrapped in `onForm` change one that exists and otherwise
 * return the map untouched. Server checks run through several handlers: starting one stores its
 * check object, an edit may drop it, and a verdict is taken only while that same object is still
 * stored. Resetting and initializing again both go through `restart`, which decides what outlives
 * a new beginning.
 */
import { is, Map } from 'immutable';
import { createReducer } from '../model/createReducer';
import { isString, trim } from '../utils/text';
import type * as actions from './formActions';
import { formActionTypes as types } from './formActions';
import { createFormState, type FormState, type FormsState, type FormValues, pathOf, toFormValues } from './formState';

/**
 * Derives a payload's type from the return type of the action creator with that name, so a handler
 * follows when its creator changes. An export that isn't such a function gives `never`.
 */
type Payload<Name extends keyof typeof actions> = (typeof actions)[Name] extends (...args: never[]) => {
  payload: infer Content;
}
  ? Content
  : never;

/** A form that isn't there stays away: what ends late must not bring a closed form back. */
const onForm =
  <Content extends { form: string }>(update: (state: FormState, payload: Content) => FormState) =>
  (forms: FormsState, payload: Content): FormsState => {
    // An unknown id returns the same map, not a copy, so nothing counts as changed.
    const state = forms.get(payload.form);
    return state ? forms.set(payload.form, update(state, payload)) : forms;
  };

/**
 * Texts that differ only in surrounding blanks, such as '333' and '333 ', share one answer. Other
 * values are compared by `is`, which takes equal persistent collections for the same.
 */
const isSameAnswer = (value: unknown, other: unknown): boolean =>
  is(value, other) || (isString(value) && isString(other) && trim(value) === trim(other));

/** Begins anew. A submission that is under way goes on, and so do the server's checks of texts that stay. */
const restart = (state: FormState, initialValues: FormValues): FormState =>
  createFormState(initialValues)
    .set('syncErrors', state.get('syncErrors'))
    .set('submitting', state.get('submitting'))
    .set(
      'asyncValidating',
      state
        .get('asyncValidating')
        .filter(({ value }, field) => isSameAnswer(initialValues.getIn(pathOf(field)), value)),
    );

/** The older forms, by form id. */
export const formReducer = createReducer<FormsState>(Map(), {
  // Not wrapped in `onForm`, since this action may create the form. For one that exists, touched
  // and visited fields, server errors and asked values are emptied, while the sync errors and the
  // submitting flag stay.
  [types.INITIALIZED]: (forms, { form, values }: Payload<'initialize'>) => {
    const state = forms.get(form);
    const initialValues = toFormValues(values);
    return forms.set(form, state ? restart(state, initialValues) : createFormState(initialValues));
  },

  [types.RESET]: onForm((state) => restart(state, state.get('initialValues'))),

  [types.DESTROYED]: (forms, { form }: Payload<'destroy'>) => forms.delete(form),

  [types.CHANGED]: onForm((state, { field, value }: Payload<'change'>) => {
    // Must be read before the update below, as it decides whether a running check still fits.
    const previous = state.get('values').getIn(pathOf(field));
    // Entering the same value again must not throw away the server's verdict on it.
    if (is(previous, value)) return state;
    // The asked value becomes undefined instead of being deleted, because `isFieldJudged` falls
    // back to the initial value when the key is absent. After 'Anna', 'Bea', 'Anna' the key holds
    // undefined, so the field counts as not judged although it shows its initial value again.
    return state
      .update('values', (values) => values.setIn(pathOf(field), value))
      .update('asyncErrors', (errors) => errors.delete(field))
      .update('askedValues', (values) => values.set(field, undefined))
      .update('asyncValidating', (checks) => (isSameAnswer(previous, value) ? checks : checks.delete(field)));
  }),

  [types.FOCUSED]: onForm((state, { field }: Payload<'focus'>) =>
    state.set('active', field).update('visited', (visited) => visited.add(field)),
  ),

  [types.BLURRED]: onForm((state, { field }: Payload<'blur'>) =>
    (state.get('active') === field ? state.set('active', undefined) : state).update('touched', (touched) =>
      touched.add(field),
    ),
  ),

  [types.TOUCHED]: onForm((state, { fields }: Payload<'touch'>) =>
    state.update('touched', (touched) => touched.union(fields)),
  ),

  [types.UNTOUCHED]: onForm((state, { fields }: Payload<'untouch'>) =>
    state.update('touched', (touched) => touched.subtract(fields)),
  ),

  [types.FIELD_UNREGISTERED]: onForm((state, { field }: Payload<'unregisterField'>) =>
    state
      .update('syncErrors', (errors) => errors.delete(field))
      .update('asyncErrors', (errors) => errors.delete(field))
      .update('askedValues', (values) => values.delete(field))
      .update('asyncValidating', (checks) => checks.delete(field)),
  ),

  [types.SYNC_ERRORS_SET]: onForm((state, { errors }: Payload<'setSyncErrors'>) => state.set('syncErrors', errors)),

  [types.ASYNC_VALIDATION_STARTED]: onForm((state, { field, check }: Payload<'startAsyncValidation'>) =>
    state
      .update('asyncValidating', (checks) => checks.set(field, check))
      // What a screen asks by itself when it opens may be less strict than the form.
      .update('askedValues', (values) => (check.inBackground ? values : values.set(field, check.value))),
  ),

  [types.ASYNC_VALIDATION_STOPPED]: onForm((state, { field, check, error }: Payload<'stopAsyncValidation'>) =>
    state.get('asyncValidating').get(field) === check
      ? state
          .update('asyncErrors', (errors) => (error ? errors.set(field, error) : errors.delete(field)))
          .update('asyncValidating', (checks) => checks.delete(field))
      : state,
  ),

  [types.SUBMIT_STARTED]: onForm((state) => state.set('submitting', true)),

  [types.SUBMIT_STOPPED]: onForm((state, { failed }: Payload<'stopSubmit'>) =>
    state.set('submitting', false).set('submitFailed', failed),
  ),
});
