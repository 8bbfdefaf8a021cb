import { is, Map } from 'immutable';
import { createReducer } from '../model/createReducer';
import { isString, trim } from '../utils/text';
import type * as actions from './formActions';
import { formActionTypes as types } from './formActions';
import { createFormState, type FormState, type FormsState, type FormValues, pathOf, toFormValues } from './formState';

type Payload<Name extends keyof typeof actions> = (typeof actions)[Name] extends (...args: never[]) => {
  payload: infer Content;
}
  ? Content
  : never;

/** A form that isn't there stays away: what ends late must not bring a closed form back. */
const onForm =
  <Content extends { form: string }>(update: (state: FormState, payload: Content) => FormState) =>
  (forms: FormsState, payload: Content): FormsState => {
    const state = forms.get(payload.form);
    return state ? forms.set(payload.form, update(state, payload)) : forms;
  };

const isSameAnswer = (value: unknown, other: unknown): boolean =>
  is(value, other) || (isString(value) && isString(other) && trim(value) === trim(other));

/** Begins anew; a submission and the server's checks that are under way go on. */
const restart = (state: FormState, initialValues: FormValues): FormState =>
  createFormState(initialValues)
    .set('syncErrors', state.get('syncErrors'))
    .set('submitting', state.get('submitting'))
    .set('asyncValidating', state.get('asyncValidating'));

/** The older forms, by form id. */
export const formReducer = createReducer<FormsState>(Map(), {
  [types.INITIALIZED]: (forms, { form, values }: Payload<'initialize'>) => {
    const state = forms.get(form);
    const initialValues = toFormValues(values);
    return forms.set(form, state ? restart(state, initialValues) : createFormState(initialValues));
  },

  [types.RESET]: onForm((state) => restart(state, state.get('initialValues'))),

  [types.DESTROYED]: (forms, { form }: Payload<'destroy'>) => forms.delete(form),

  [types.CHANGED]: onForm((state, { field, value }: Payload<'change'>) =>
    is(state.get('values').getIn(pathOf(field)), value)
      ? state
      : state
          .update('values', (values) => values.setIn(pathOf(field), value))
          .update('asyncErrors', (errors) => errors.delete(field)),
  ),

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
      .update('asyncErrors', (errors) => errors.delete(field)),
  ),

  [types.SYNC_ERRORS_SET]: onForm((state, { errors }: Payload<'setSyncErrors'>) => state.set('syncErrors', errors)),

  [types.ASYNC_VALIDATION_STARTED]: onForm((state, { field }: Payload<'startAsyncValidation'>) =>
    state.update('asyncValidating', (running) => running.push(field ?? true)),
  ),

  [types.ASYNC_VALIDATION_STOPPED]: onForm((state, { field }: Payload<'stopAsyncValidation'>) =>
    state.update('asyncValidating', (running) => {
      const index = running.indexOf(field ?? true);
      return index < 0 ? running : running.delete(index);
    }),
  ),

  [types.ASYNC_ERROR_SET]: onForm((state, { field, value, error }: Payload<'setAsyncError'>) =>
    isSameAnswer(state.get('values').getIn(pathOf(field)), value)
      ? state.update('asyncErrors', (errors) => (error ? errors.set(field, error) : errors.delete(field)))
      : state,
  ),

  [types.SUBMIT_STARTED]: onForm((state) => state.set('submitting', true)),

  [types.SUBMIT_STOPPED]: onForm((state, { failed }: Payload<'stopSubmit'>) =>
    state.set('submitting', false).set('submitFailed', failed),
  ),
});
