/*
 * Draws the fields within a test form and checks both what they show and which values they leave
 * in the store. No submit button is drawn, so a test that needs one dispatches `submit` to the
 * store. Texts are looked up in Italian, as the app shows them.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { links } from '@/device/links/fake';
import { noop } from '@/services/primitives/noop';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { submit } from '../../../forms/submit';
import { FieldCounter } from '../textarea/FieldCounter';
import { EmailContactPolicy } from './EmailContactPolicy';
import { Password } from './Password';
import { PrivacyPolicy } from './PrivacyPolicy';
import { Textarea } from './Textarea';

test('the switch shows only the password that it belongs to', async () => {
  const common = { autoComplete: 'new-password', form: TEST_FORM, returnKeyType: 'go' } as const;
  await drawForm(
    <>
      <Password {...common} label="Old" name="oldPassword" />
      <Password {...common} label="New" name="newPassword" showPasswordCheckbox />
    </>,
  );
  // A function, because the props have to be read afresh after the press. True means that the text
  // is hidden.
  const areHidden = () => ['Old', 'New'].map((label) => screen.getByLabelText(label).props.secureTextEntry);
  expect(areHidden()).toEqual([true, true]);
  await userEvent.press(screen.getByRole('switch', { name: 'Mostra password' }));
  expect(areHidden()).toEqual([true, false]);
});

test('reading the conditions is no consent to them', async () => {
  const { store, values } = await drawForm(<PrivacyPolicy form={TEST_FORM} />);
  await userEvent.press(screen.getByText('Condizioni Generali'));
  // The link did react, so the empty values below are not due to a press that missed.
  expect(links.canOpen).toHaveBeenCalledTimes(1);
  // Not even false is stored, which shows that the box was left untouched.
  expect(values()).toEqual({});
  await act(() => store.dispatch(submit(TEST_FORM)));
  // The first press ticks the box: `isMissing` is false, the value true, and there is no message.
  // The second unticks it: the value is false, and the message appears once.
  for (const isMissing of [false, true]) {
    await userEvent.press(screen.getByRole('checkbox'));
    expect(values()).toEqual({ privacyPolicy: !isMissing });
    expect(screen.queryAllByText('Campo obbligatorio')).toHaveLength(isMissing ? 1 : 0);
  }
});

test('advertising is a free choice where a screen says so', async () => {
  const onSubmit = jest.fn();
  const { store } = await drawForm(<EmailContactPolicy form={TEST_FORM} validate={noop} />, { onSubmit });
  // The box is still unticked here, so the form gets through only because `noop` finds nothing
  // wrong.
  await act(() => store.dispatch(submit(TEST_FORM)));
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('a long text is counted without the blanks around it', async () => {
  const { values } = await drawForm(
    <>
      <Textarea label="Text" name="description" />
      <FieldCounter form={TEST_FORM} inputName="description" min={60} />
    </>,
    { initialValues: { description: ' a \n\n\n b ' } },
  );
  // Without the blanks at its ends the text has 7 characters, yet 4 are counted, so the blanks
  // inside don't all count either.
  expect(screen.getByText('4 caratteri. (minimo 60)')).toBeOnTheScreen();
  await userEvent.clear(screen.getByLabelText('Text'));
  await userEvent.type(screen.getByLabelText('Text'), 'a ');
  // The form keeps the blank that was typed. Only the count leaves it out, giving 1 and not 2.
  expect(values()).toEqual({ description: 'a ' });
  expect(screen.getByText('1 carattere. (minimo 60)')).toBeOnTheScreen();
});
