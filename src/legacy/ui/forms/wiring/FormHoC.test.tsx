/*
 * Runs a component made with `FormHoC` against a real store and a fake keyboard. It checks that
 * host props win over configured ones, that the validator sees them, that a submission reaches the
 * host's `onSubmit`, and that a tap beside the fields closes the keyboard. `Fields` hands its
 * latest props out through `binding`, which lets the test drive the form without an input.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { keyboard } from '@/device/keyboard/fake';
import { createStore } from '../../../model/createStore';
import { StoreProvider } from '../../../model/storeBindings';
import { Body } from '../../typography/texts';
import { type FormBinding, FormHoC } from './FormHoC';

const invalid = { id: 'global.forms.errors.invalidEmail' };

test('a form component works with its host: settings, what validators know, and the submission', async () => {
  type Props = { forbidden: string };
  let binding: (FormBinding & Props) | undefined;
  const Fields = (props: FormBinding & Props) => {
    binding = props;
    return <Body>{props.forbidden}</Body>;
  };
  const Form = FormHoC({
    form: 'merchant-signup',
    initialValues: { email: 'a' },
    validate: (values, { forbidden }: Props) => (values.get('email') === forbidden ? { _error: invalid } : undefined),
  })(Fields);
  const onSubmit = jest.fn();
  await render(
    <StoreProvider store={createStore({ appName: 'Test' })}>
      <Form forbidden="b" initialValues={{ email: 'b' }} onSubmit={onSubmit} />
    </StoreProvider>,
  );
  // The configured email is 'a' and the host's is 'b'. Only 'b' equals `forbidden`, so the error
  // proves that the host's value won.
  expect(binding).toMatchObject({ error: invalid, form: 'merchant-signup', invalid: true });
  await act(async () => binding?.change('email', 'c'));
  await act(async () => binding?.handleSubmit());
  expect(onSubmit.mock.calls[0][0].toJS()).toEqual({ email: 'c' });

  await fireEvent(screen.getByText('b'), 'responderRelease');
  expect(keyboard.dismiss).toHaveBeenCalledTimes(1);
});
