/*
 * Tests text fields together with a real form store: when errors show, what the return key does,
 * and how checks by the server play in. Most tests draw a form with `drawForm`, fire native events
 * or dispatch form actions, and then look at the screen or at the stored values. Checks by the
 * server are either staged with start and stop actions or answered by the HTTP fake.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { httpFake } from '@/device/http/fake';
import { keyboard } from '@/device/keyboard/fake';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { startAsyncValidation, stopAsyncValidation } from '../../../forms/formActions';
import { isFieldTouched } from '../../../forms/formSelectors';
import { submit } from '../../../forms/submit';
import { validateMandatoryField } from '../../../utils/validators';
import { asyncValidateEmail } from '../validation/asyncValidators';
import { validateEmail } from '../validation/serverValidation';
import { AsyncValidateOnMount } from '../wiring/AsyncValidateOnMount';
import { FormTabIndexHoC, type TabIndex } from '../wiring/FormTabIndexHoC';
import { ReduxFormTextInput } from '../wiring/ReduxFormTextInput';
import { FieldError } from './FieldError';
import { FieldLabel } from './FieldLabel';
import { Input } from './Input';

const field = { form: TEST_FORM, name: 'email' } as const;
const tooShort = { id: 'global.forms.errors.passwordTooShort', values: { min: 3 } };
/**
 * A missing value counts as empty. `a` has 1 character and fails, `abc` has 3 and passes.
 */
const isShort = (value: unknown) => (String(value ?? '').length < 3 ? tooShort : undefined);
/**
 * Matches the Italian text of `tooShort` with its `min` of 3 filled in.
 */
const message = /almeno 3 caratteri/;
/**
 * Start and stop of a staged check get the same description.
 */
const check = { inBackground: false, value: 'a' };
/**
 * A function, so that each use finds the input as it is drawn at that moment.
 */
const input = () => screen.getByLabelText('La tua email');

/**
 * The options go to the input and to its message alike, so both work by the same settings.
 */
const draw = (options: Partial<Parameters<typeof FieldError>[0]> = {}) =>
  drawForm(
    <>
      <FieldLabel htmlFor="email" translationId="global.forms.email.label" />
      <Input {...field} {...options} type="email" validate={isShort} />
      <FieldError {...field} {...options} />
    </>,
  );

test('a plain field shows its error once it was left', async () => {
  await draw();
  await fireEvent(input(), 'focus');
  await fireEvent(input(), 'change', { nativeEvent: { text: 'a' } });
  // `a` is already too short here, but the field hasn't been left yet.
  expect(screen.queryByText(message)).toBeNull();
  await fireEvent(input(), 'blur');
  expect(screen.getByText(message)).toBeOnTheScreen();
  // No second blur is needed: the third character satisfies the rule and the message goes at once.
  await fireEvent(input(), 'change', { nativeEvent: { text: 'abc' } });
  expect(screen.queryByText(message)).toBeNull();
});

test('one that the server judges shows it while the user types, but not while the server is asked', async () => {
  const { store } = await draw({ shouldAsyncValidateInput: true });
  await fireEvent(input(), 'focus');
  // The empty field breaks the rule as well, yet focus alone shows nothing.
  expect(screen.queryByText(message)).toBeNull();
  await fireEvent(input(), 'change', { nativeEvent: { text: 'a' } });
  // Unlike in the plain field, no blur came before this.
  expect(screen.getByText(message)).toBeOnTheScreen();
  // The text is still `a`, so it is the running check alone that hides the message.
  await act(async () => store.dispatch(startAsyncValidation(TEST_FORM, 'email', check)));
  expect(screen.queryByText(message)).toBeNull();
  // The last argument is the error that the check ends with.
  await act(async () => store.dispatch(stopAsyncValidation(TEST_FORM, 'email', check, tooShort)));
  expect(screen.getByText(message)).toBeOnTheScreen();
});

test('an error can wait until the form was sent in vain', async () => {
  const { store } = await draw({ errorShouldBeShownOnlyAfterSubmission: true });
  // Would be enough for a plain field, as the first test shows.
  await fireEvent(input(), 'blur');
  expect(screen.queryByText(message)).toBeNull();
  // The field is still empty, so the form fails its check and the message may show.
  await act(() => store.dispatch(submit(TEST_FORM)));
  expect(screen.getByText(message)).toBeOnTheScreen();
});

test('the return key leads to the next field, and from the last one sends the form', async () => {
  const onSubmit = jest.fn();
  const focused: string[] = [];
  const Fields = FormTabIndexHoC(({ onGetInput, onSubmitEditing }: TabIndex) => {
    const innerRef: TabIndex['onGetInput'] = (element, name) => {
      // The ref also gets null when the input goes. The recorder has to be in place before the
      // element is handed on, so that a later call to `focus` lands in `focused`.
      if (element) element.focus = () => focused.push(name);
      onGetInput(element, name);
    };
    // Both fields get the same `onSubmitEditing`; `autoSubmit` is what makes the second one send
    // the form.
    const common = { form: TEST_FORM, innerRef, onSubmitEditing, type: 'text' } as const;
    return (
      <>
        <Input {...common} name="name" placeholder="first" returnKeyType="next" />
        <Input {...common} autoSubmit name="surname" placeholder="last" returnKeyType="go" />
      </>
    );
  });
  const { store } = await drawForm(<Fields />, { onSubmit });
  await fireEvent(screen.getByPlaceholderText('first'), 'submitEditing');
  expect(focused).toEqual(['surname']);
  // The keyboard stays up while the focus moves from field to field.
  expect(keyboard.dismiss).not.toHaveBeenCalled();
  expect(onSubmit).not.toHaveBeenCalled();

  // A check that is still running on the field holds the form back.
  await act(async () => store.dispatch(startAsyncValidation(TEST_FORM, 'surname', check)));
  await fireEvent(screen.getByPlaceholderText('last'), 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();
  // Ends without an error, so the same key press now gets through.
  await act(async () => store.dispatch(stopAsyncValidation(TEST_FORM, 'surname', check)));
  await fireEvent(screen.getByPlaceholderText('last'), 'submitEditing');
  expect(keyboard.dismiss).toHaveBeenCalled();
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('a field that is filled in already is judged when its screen opens', async () => {
  // The quotes belong to the match: the address is stored with blanks around it, so it is judged
  // invalid only if it was trimmed before it was sent.
  httpFake.answer = ({ body }) => ({ body: { status: String(body).includes('"a@b.it"') ? 'invalid' : 'ok' } });
  // No input is drawn, so the message can come only from the state of the form.
  const { store } = await drawForm(
    <>
      <AsyncValidateOnMount {...field} asyncValidateAction={asyncValidateEmail} validateAction={validateEmail} />
      <AsyncValidateOnMount
        {...field}
        asyncValidateAction={asyncValidateEmail}
        name="name"
        validateAction={validateEmail}
      />
      <FieldError {...field} shouldAsyncValidateInput />
    </>,
    { initialValues: { email: ' a@b.it ', name: ' ' } },
  );
  // Waits, since the answer arrives after the first drawing.
  expect(await screen.findByText("L'indirizzo email inserito non è valido.")).toBeOnTheScreen();
  // This field holds nothing but a blank, and opening the screen leaves it untouched.
  expect(isFieldTouched(store.getState(), TEST_FORM, 'name')).toBe(false);
});

test('the field of the later screens shows its error and hands its text on', async () => {
  const onSubmitEditing = jest.fn();
  const { values } = await drawForm(
    <ReduxFormTextInput
      {...field}
      label="Email"
      onSubmitEditing={onSubmitEditing}
      returnKeyType="next"
      validate={validateMandatoryField}
    />,
  );
  // Types letter by letter and ends with the return key.
  await userEvent.type(screen.getByLabelText('Email'), 'ab', { submitEditing: true });
  expect(values()).toEqual({ email: 'ab' });
  // Here the callback gets the text, whereas that of `Input` gets the field's name.
  expect(onSubmitEditing).toHaveBeenCalledWith('ab');
  // Leaves the mandatory field empty, which brings up its error.
  await userEvent.clear(screen.getByLabelText('Email'));
  expect(screen.getByText('Campo obbligatorio')).toBeOnTheScreen();
});
