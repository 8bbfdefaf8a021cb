/*
 * Plays lists of form actions through the reducer and reads the outcome with the selectors, so the
 * two are checked together and need neither a store nor a screen. Every state starts from an empty
 * map, which is why `initialize` comes first wherever a form should exist. The cases about the
 * server start two checks, one shown at its field and one in the background, and then vary what
 * happens before the verdicts arrive.
 */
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

/**
 * The selectors read the forms under the key `form`, so the reduced map is wrapped the way the
 * store would hold it.
 */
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
  // The values now hold `name: ''` while the initial map is empty. Both are equal once blanks are
  // left out.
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
  // `change` and `stopSubmit` find no entry here and return the map as it was.
  const state = after(
    actions.initialize(FORM),
    actions.destroy(FORM),
    actions.change(FORM, 'lat', '45'),
    actions.stopSubmit(FORM, { failed: false }),
  );
  expect(hasForm(state, FORM)).toBe(false);
});

describe('the server is asked', () => {
  // The reducer compares checks by identity, so starting and stopping must pass the same object.
  const phone = { inBackground: false, value: '333' };
  const vat = { inBackground: true, value: '1' };
  const started = [
    actions.initialize(FORM, { phoneNumber: '333', vatCode: '1' }),
    actions.startAsyncValidation(FORM, 'phoneNumber', phone),
    actions.startAsyncValidation(FORM, 'vatCode', vat),
  ];
  const refusePhone = actions.stopAsyncValidation(FORM, 'phoneNumber', phone, INVALID);
  const refuseVat = actions.stopAsyncValidation(FORM, 'vatCode', vat, INVALID);
  const summary = (...done: Parameters<typeof after>) => {
    const state = after(...started, ...done);
    return {
      errors: getAsyncErrors(state, FORM).keySeq().toArray(),
      isAsked: [isFormAsyncValidating(state, FORM), isFieldAsyncValidating(state, FORM, 'phoneNumber')],
    };
  };

  it('about several fields, of which each gets its own verdict', () => {
    // `isAsked` holds the form first, then the phone field. With the phone refused instead, the
    // background check of `vatCode` keeps the form at true while the field is false.
    expect(summary(refuseVat)).toEqual({ errors: ['vatCode'], isAsked: [true, true] });
    expect(summary(refusePhone)).toEqual({ errors: ['phoneNumber'], isAsked: [true, false] });
    expect(summary(refusePhone, refuseVat)).toEqual({ errors: ['phoneNumber', 'vatCode'], isAsked: [false, false] });
  });

  it('in vain when the text changes, goes back to another one or is no longer shown', () => {
    for (const end of [
      actions.change(FORM, 'phoneNumber', '334'),
      actions.initialize(FORM, { vatCode: '1' }),
      actions.unregisterField(FORM, 'phoneNumber'),
    ]) {
      expect(summary(end, refuseVat)).toEqual({ errors: ['vatCode'], isAsked: [false, false] });
      expect(summary(end, refuseVat, refusePhone).errors).toEqual(['vatCode']);
    }
    // '333 ' equals '333' once trimmed, so the check survives the edit and its verdict still
    // counts.
    expect(summary(actions.change(FORM, 'phoneNumber', '333 '), refusePhone).errors).toEqual(['phoneNumber']);
  });

  it('again before it has answered, and only the later answer counts', () => {
    // Equal in content but another object, so the verdict that carries the older `phone` is
    // ignored.
    const again = { ...phone };
    const askAgain = actions.startAsyncValidation(FORM, 'phoneNumber', again);
    const accept = actions.stopAsyncValidation(FORM, 'phoneNumber', again);
    expect(summary(askAgain, refusePhone)).toEqual({ errors: [], isAsked: [true, true] });
    expect(summary(askAgain, accept, refusePhone, refuseVat)).toEqual({ errors: ['vatCode'], isAsked: [false, false] });
  });
});

it('knows its own actions', () => {
  expect(actions.isFormAction(actions.change(FORM, 'password', 'secret'))).toBe(true);
  expect(actions.isFormAction({ type: 'FORM_GOT' })).toBe(false);
});
