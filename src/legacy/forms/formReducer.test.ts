import { List, Map } from 'immutable';
import * as actions from './formActions';
import { formReducer } from './formReducer';
import {
  getAsyncErrors,
  getFieldValue,
  getFormValues,
  hasForm,
  isFieldAsyncValidating,
  isFormAsyncValidating,
  isFormPristine,
  isFormSubmitting,
} from './formSelectors';
import type { FormsState } from './formState';

const FORM = 'add-card';
const INVALID = { id: 'global.forms.errors.invalidPhone' };

const after = (...done: Array<{ type: string; payload: unknown }>) =>
  Map({ form: done.reduce<FormsState>(formReducer, Map()) });

it('holds persistent values and nests dotted names', () => {
  const state = after(
    actions.initialize(FORM, { services: [{ id: '1' }] }),
    actions.change(FORM, 'merchant.locality', 'Roma'),
  );
  expect(getFormValues(state, FORM)).toEqual(
    Map<string, unknown>({ merchant: Map({ locality: 'Roma' }), services: List([Map({ id: '1' })]) }),
  );
});

it('goes back to the initial values, while a submission under way stays known', () => {
  const edited = [actions.initialize(FORM, { name: 'Anna' }), actions.change(FORM, 'name', 'Bea')];
  expect(isFormPristine(after(...edited), FORM)).toBe(false);
  const emptiedAgain = [
    actions.initialize(FORM),
    actions.change(FORM, 'name', 'Bea'),
    actions.change(FORM, 'name', ''),
  ];
  expect(isFormPristine(after(...emptiedAgain), FORM)).toBe(true);
  const state = after(...edited, actions.startSubmit(FORM), actions.reset(FORM));
  expect(getFieldValue(state, FORM, 'name')).toBe('Anna');
  expect(isFormSubmitting(state, FORM)).toBe(true);
});

it('does not bring a destroyed form back when something ends late', () => {
  const state = after(
    actions.initialize(FORM),
    actions.destroy(FORM),
    actions.change(FORM, 'lat', '45'),
    actions.stopSubmit(FORM, { failed: false }),
  );
  expect(hasForm(state, FORM)).toBe(false);
});

it('keeps a verdict of the server only for the text that was judged, and beside those of other fields', () => {
  const filled = [
    actions.initialize(FORM, { phoneNumber: ' 333 ', vatCode: '1' }),
    actions.setAsyncError(FORM, 'vatCode', '1', INVALID),
    actions.setAsyncError(FORM, 'phoneNumber', '333', INVALID),
  ];
  expect(
    getAsyncErrors(after(...filled), FORM)
      .keySeq()
      .toArray(),
  ).toEqual(['vatCode', 'phoneNumber']);
  const edited = after(
    ...filled,
    actions.change(FORM, 'phoneNumber', '334'),
    actions.setAsyncError(FORM, 'phoneNumber', '333', INVALID),
  );
  expect(getAsyncErrors(edited, FORM).keySeq().toArray()).toEqual(['vatCode']);
});

it('reads as validating until the last of several checks has ended', () => {
  const started = [
    actions.initialize(FORM),
    actions.startAsyncValidation(FORM),
    actions.startAsyncValidation(FORM, 'vatCode'),
    actions.stopAsyncValidation(FORM),
  ];
  expect(isFormAsyncValidating(after(...started), FORM)).toBe(true);
  expect(isFieldAsyncValidating(after(...started), FORM, 'vatCode')).toBe(true);
  expect(isFormAsyncValidating(after(...started, actions.stopAsyncValidation(FORM, 'vatCode')), FORM)).toBe(false);
});

it('knows its own actions', () => {
  expect(actions.isFormAction(actions.change(FORM, 'password', 'secret'))).toBe(true);
  expect(actions.isFormAction({ type: 'FORM_GOT' })).toBe(false);
});
