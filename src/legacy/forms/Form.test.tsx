/*
 * Tests the form together with its fields and a real store; just the handlers are mocks. `Field`
 * and `Probe` draw nothing and put what their hooks give into `fields` and `form`, which the tests
 * read and call. These hold the state of the latest drawing, so changes run inside `act` before
 * anything is read. Store, `fields` and `firstValues` are made anew before each test, while `form`
 * stays until the next `Probe` sets it. The last group runs on fake timers, because the server is
 * asked after a pause in typing.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { MANDATORY_FIELD_ERROR, VALIDATION_NETWORK_ERROR } from '../constants/fieldErrors';
import { createStore, type LegacyStore } from '../model/createStore';
import { StoreProvider } from '../model/storeBindings';
import { validateMandatoryField } from '../utils/validators';
import { checkField } from './checkField';
import { Form } from './Form';
import { change, destroy } from './formActions';
import { getFieldValue, getFormValues, hasForm, hasSubmitFailed } from './formSelectors';
import { FORM_ERROR } from './formState';
import { submit } from './submit';
import { useField } from './useField';
import { useForm } from './useForm';

const FORM = 'merchant-signup';
const INVALID = { id: 'global.forms.errors.invalidEmail' };

let store: LegacyStore;
let form: ReturnType<typeof useForm>;
let fields: Record<string, ReturnType<typeof useField> | undefined>;
let firstValues: Record<string, unknown>;

/** Hands out what a field or a form would draw. */
const Field = ({ name, ...options }: { name: string } & Parameters<typeof useField>[1]) => {
  const field = useField(name, options);
  fields[name] = field;
  // Tests for the key, not the value, so that a first value of undefined is kept as well.
  if (!(name in firstValues)) firstValues[name] = field.input.value;
  return null;
};
const Probe = () => {
  form = useForm();
  return null;
};

/**
 * The store is outside the drawn element: redrawing with null closes a form but leaves the store
 * to look into.
 */
const draw = async (element: ReactNode) => {
  const view = await render(<StoreProvider store={store}>{element}</StoreProvider>);
  return (next: ReactNode) => view.rerender(<StoreProvider store={store}>{next}</StoreProvider>);
};
/**
 * Stands for the user. A `change` sent to the store directly stands for the app. A name that isn't
 * drawn is passed over silently.
 */
const type = (name: string, value: unknown) => act(async () => fields[name]?.input.onChange(value));
const values = () => getFormValues(store.getState(), FORM).toJS();

beforeEach(() => {
  store = createStore({ appName: 'forms' });
  fields = {};
  firstValues = {};
});

it('shows initial values at the first drawing, and the stored value ever after', async () => {
  await draw(
    <Form form={FORM} initialValues={{ name: 'Anna' }}>
      <Field name="name" />
      <Field name="surname" normalize={(value) => String(value).toUpperCase()} />
    </Form>,
  );
  // `fields.name` would pass even if the value came one drawing late, so the first drawing is
  // looked at.
  expect(firstValues.name).toBe('Anna');
  await type('surname', 'rossi');
  expect(fields.surname?.input.value).toBe('ROSSI');
  await act(async () => store.dispatch(change(FORM, 'surname', '')));
  expect(fields.surname?.input.value).toBe('');
});

it('submits from outside: drawn fields are checked, all values are sent', async () => {
  const onSubmit = jest.fn();
  const onSubmitFail = jest.fn();
  const redraw = await draw(null);
  // Two screens of one form: the other `key` makes React close the first and mount the second. The
  // form's `validate` finds an error at `later` every time, but no such field is drawn, so it must
  // not hold up the sending.
  const step = (name: string) => (
    <Form
      key={name}
      destroyOnUnmount={false}
      forceUnregisterOnUnmount
      form={FORM}
      onSubmit={onSubmit}
      onSubmitFail={onSubmitFail}
      validate={() => ({ later: INVALID })}
    >
      <Field name={name} validate={validateMandatoryField} />
    </Form>
  );
  await redraw(step('email'));
  await act(() => store.dispatch(submit(FORM)));
  expect(onSubmit).not.toHaveBeenCalled();
  expect(onSubmitFail.mock.calls[0][0].toJS()).toEqual({ email: MANDATORY_FIELD_ERROR });
  expect(fields.email?.meta).toMatchObject({ error: MANDATORY_FIELD_ERROR, submitFailed: true, touched: true });

  await redraw(step('name'));
  await type('name', 'Anna');
  await act(() => store.dispatch(submit(FORM)));
  expect(onSubmit.mock.calls[0][0].toJS()).toEqual({ name: 'Anna' });
  // The failure of the first step must not outlast a submission that went through.
  expect(hasSubmitFailed(store.getState(), FORM)).toBe(false);
});

it('sends once however often it is asked to, and is submitting meanwhile', async () => {
  let finish = () => {};
  const onSubmit = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  await draw(
    <Form form={FORM} onSubmit={onSubmit}>
      <Probe />
    </Form>,
  );
  // The second call comes before the first has got anywhere and has to join it. The promises
  // aren't handed to `act`, which would wait for them although `finish` is called only later.
  await act(async () => {
    form.handleSubmit();
    form.handleSubmit();
  });
  expect(form.submitting).toBe(true);
  await act(async () => finish());
  expect(form.submitting).toBe(false);
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

it('sends what a listener of a field submits with the new value, and only from the screen in front', async () => {
  const sent: unknown[] = [];
  const screenOf = (name: string) => (
    <Form destroyOnUnmount={false} form={FORM} onSubmit={(all) => sent.push([name, all.get(name)])}>
      <Field name={name} onChange={() => store.dispatch(submit(FORM))} validate={validateMandatoryField} />
    </Form>
  );
  // Effects of siblings run in order, so `inFront` opens last and takes over the submissions of
  // the form.
  await draw(
    <>
      {screenOf('behind')}
      {screenOf('inFront')}
    </>,
  );
  await type('inFront', 'a');
  // The listener submits while the change is still on its way. Without the short wait at the start
  // of `run` the mandatory field would count as empty and nothing would be sent.
  expect(sent).toEqual([['inFront', 'a']]);
});

it('lets a failing submit handler end the submission as failed', async () => {
  await draw(
    <Form form={FORM} onSubmit={() => Promise.reject(new Error('broken'))}>
      <Probe />
    </Form>,
  );
  // `run` records the failure in `finally` and lets the error through, so the caller has to expect
  // it.
  await act(() => expect(form.handleSubmit()).rejects.toThrow('broken'));
  expect(form).toMatchObject({ submitFailed: true, submitting: false });
});

it('is invalid by an error of the whole form, until it is mended', async () => {
  await draw(
    <Form form={FORM} validate={(all) => (all.get('website') ? undefined : { [FORM_ERROR]: INVALID })}>
      <Field name="website" />
      <Probe />
    </Form>,
  );
  // `FORM_ERROR` is looked up beside the names of the drawn fields, so the form is invalid
  // although no field has an error.
  expect(form).toMatchObject({ error: INVALID, invalid: true });
  await type('website', 'a.it');
  expect(form).toMatchObject({ error: undefined, invalid: false });
});

it('forgets its values when it closes, unless it is told to keep them', async () => {
  const keeping = (destroyOnUnmount: boolean) => (
    <Form destroyOnUnmount={destroyOnUnmount} form={FORM} initialValues={{ name: 'Anna' }}>
      <Field name="name" />
    </Form>
  );
  const redraw = await draw(keeping(false));
  await type('name', 'Bea');
  await redraw(null);
  await redraw(keeping(true));
  // The initial 'Anna' goes in only when the store has no such form, and the first closing left it
  // there.
  expect(fields.name?.input.value).toBe('Bea');
  await redraw(null);
  expect(hasForm(store.getState(), FORM)).toBe(false);
});

it('begins anew with changed initial values or after it was destroyed, and tells of every change', async () => {
  const onChange = jest.fn();
  const named = (name: string) => (
    <Form enableReinitialize form={FORM} initialValues={{ name }} onChange={onChange}>
      <Field name="name" />
    </Form>
  );
  const redraw = await draw(named('Anna'));
  // Filling in the initial values is no change, as there were no values before.
  expect(onChange).not.toHaveBeenCalled();
  await type('name', 'Bea');
  // A new object with the same content: the comparison is by content, so what was typed stays.
  await redraw(named('Anna'));
  expect(values()).toEqual({ name: 'Bea' });
  await redraw(named('Carla'));
  expect(values()).toEqual({ name: 'Carla' });
  // What a saved form is given back is no change.
  await type('name', 'Dora');
  await redraw(named('Dora'));
  // 'Carla' came from new initial values and not from typing, and is told all the same.
  expect(onChange.mock.calls.map(([now, before]) => [now.get('name'), before.get('name')])).toEqual([
    ['Bea', 'Anna'],
    ['Carla', 'Bea'],
    ['Dora', 'Carla'],
  ]);
  // The form is still on screen, so the next drawing finds it missing and fills in the latest
  // initial values.
  await act(async () => store.dispatch(destroy(FORM)));
  expect(getFieldValue(store.getState(), FORM, 'name')).toBe('Dora');
});

describe('asking the server', () => {
  const asyncValidate = jest.fn();
  const onSubmit = jest.fn();

  let redraw: Awaited<ReturnType<typeof draw>>;

  beforeEach(async () => {
    // Must come before any typing, or the pause would be timed by the real clock.
    jest.useFakeTimers();
    // The mocks are shared by the whole group; the reset also drops answers that an earlier test
    // left over.
    asyncValidate.mockReset().mockResolvedValue(undefined);
    onSubmit.mockReset();
    redraw = await draw(
      <Form asyncChangeFields={['email', 'vatCode']} asyncValidate={asyncValidate} form={FORM} onSubmit={onSubmit}>
        <Field name="email" validate={validateMandatoryField} />
        <Field name="name" />
        <Field name="vatCode" />
        <Probe />
      </Form>,
    );
  });
  afterEach(() => jest.useRealTimers());

  // As long as `DELAY` in `createServerChecks`, so a change there is needed here too. The async
  // variant also lets the answers arrive.
  const pause = () => act(() => jest.advanceTimersByTimeAsync(500));

  it('waits for a pause and shows the verdict on the last text', async () => {
    asyncValidate.mockRejectedValue({ email: INVALID });
    await type('email', 'a');
    await type('email', 'ab');
    // Not among `asyncChangeFields`: it raises no question and leaves the timer of `email`
    // running.
    await type('name', 'Anna');
    expect(asyncValidate).not.toHaveBeenCalled();
    await pause();
    expect(asyncValidate).toHaveBeenCalledTimes(1);
    expect(asyncValidate.mock.calls[0][0].fieldName).toBe('email');
    expect(fields.email?.meta).toMatchObject({ asyncValidating: false, error: INVALID });
    // The verdict on 'ab' is kept, and it alone stops the sending.
    await act(form.handleSubmit);
    expect(onSubmit).not.toHaveBeenCalled();
    await type('email', 'abc');
    // New text drops the old verdict at once, before the server is asked again.
    expect(fields.email?.meta.error).toBeUndefined();
  });

  it('asks at once when the form is submitted within the pause', async () => {
    await type('email', 'a@b.it');
    await act(form.handleSubmit);
    expect(asyncValidate).toHaveBeenCalledTimes(1);
    expect(onSubmit).toHaveBeenCalledTimes(1);
    // Submitting cleared the timer and asked in its place, so letting the pause run out must add
    // no second question.
    await pause();
    expect(asyncValidate).toHaveBeenCalledTimes(1);
  });

  describe('while the form waits to be sent', () => {
    let answer = () => {};

    beforeEach(async () => {
      // Holds back the first answer only; later questions get the resolved one from the outer
      // `beforeEach`.
      asyncValidate.mockReturnValueOnce(
        new Promise<void>((resolve) => {
          answer = resolve;
        }),
      );
      await type('email', 'a@b.it');
      await act(async () => {
        form.handleSubmit();
      });
      expect(form.asyncValidating).toBe(true);
    });

    it('sends nothing when the form is closed', async () => {
      await redraw(null);
      // The answer comes when the form is no longer open, so `canSubmit` is false and it must not
      // set off the sending.
      await act(async () => answer());
      expect(asyncValidate).toHaveBeenCalledTimes(1);
      expect(onSubmit).not.toHaveBeenCalled();
    });

    it('sends nothing when the user goes on typing, until it is asked to again', async () => {
      // Typing withdraws the wish to send, which ends the waiting submission without `onSubmit`.
      await type('email', 'a@b.i');
      expect(form.asyncValidating).toBe(false);
      await pause();
      expect(onSubmit).not.toHaveBeenCalled();
      await type('email', 'a@b.com');
      // The first question is never answered.
      await act(form.handleSubmit);
      expect(asyncValidate).toHaveBeenCalledTimes(3);
      expect(onSubmit.mock.calls[0][0].toJS()).toEqual({ email: 'a@b.com' });
    });
  });

  it('asks before sending about what the app itself has filled in', async () => {
    asyncValidate.mockRejectedValue({ email: INVALID });
    // No user edits the field, so no timer starts and the question is left to the submission.
    await act(async () => store.dispatch(change(FORM, 'email', 'a@b.it')));
    await act(form.handleSubmit);
    expect(onSubmit).not.toHaveBeenCalled();
    expect(fields.email?.meta.error).toBe(INVALID);
  });

  it('asks once about an address that was chosen while the user was typing', async () => {
    await type('email', 'a@');
    // The timer from typing is still running here. When it falls due, the new value has been
    // judged already, so neither it nor the submission asks again.
    await act(async () => {
      store.dispatch(change(FORM, 'email', 'a@b.it'));
      store.dispatch(checkField({ ask: asyncValidate, field: 'email', form: FORM }));
    });
    await pause();
    await act(form.handleSubmit);
    expect(asyncValidate).toHaveBeenCalledTimes(1);
    expect(onSubmit).toHaveBeenCalledTimes(1);
  });

  it('asks once about each of several fields before sending', async () => {
    await type('email', 'a@b.it');
    await type('vatCode', '1');
    await act(form.handleSubmit);
    // Sorted, because each field must come up once, in whatever order.
    expect(asyncValidate.mock.calls.map(([{ fieldName }]) => fieldName).sort()).toEqual(['email', 'vatCode']);
  });

  it('does not ask about a field that is wrong without it', async () => {
    // A blank fails the mandatory check, and `check` gives up when the form's own rules find an
    // error.
    await type('email', ' ');
    await pause();
    expect(asyncValidate).not.toHaveBeenCalled();
  });

  it('ends with a network error when the check breaks, and asks again when the form is sent', async () => {
    // An `Error` is no verdict: `checkField` takes only other objects as errors by field and puts
    // the network error in place of this one.
    asyncValidate.mockRejectedValue(new Error('no origin'));
    await type('email', 'a@b.it');
    await pause();
    expect(fields.email?.meta).toMatchObject({ asyncValidating: false, error: VALIDATION_NETWORK_ERROR });
    await act(form.handleSubmit);
    expect(onSubmit).not.toHaveBeenCalled();
    asyncValidate.mockResolvedValue(undefined);
    // The text is the same as before, but a network error doesn't count as an answer, so
    // submitting asks once more and this time sends.
    await act(form.handleSubmit);
    expect(onSubmit).toHaveBeenCalledTimes(1);
  });
});
