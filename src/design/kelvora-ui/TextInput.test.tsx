/*
 * Checks which of error, loader and right icon a text input shows when several states meet, going
 * by what a user can see or press.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { ShowPassword24 } from './icons';
import { TextInput, type TextInputProps } from './TextInput';

/**
 * The props come last, so a case can replace any of these defaults.
 */
const field = (props: TextInputProps) => <TextInput label="Nome" value="Mario" errorMessage="Sbagliato" {...props} />;

// Loading hides the error, and being disabled hides both.
test.each([
  [{ invalid: true }, 'Sbagliato', null],
  [{ invalid: true, loading: true }, null, 'Caricamento'],
  [{ invalid: true, disabled: true }, null, null],
  [{ loading: true, disabled: true }, null, null],
])('%j shows the error %s and the loader %s', async (state, error, loader) => {
  await render(field(state));
  // Turns a found element into its text and leaves null when there is none, to compare with the
  // table.
  expect(screen.queryByText('Sbagliato') && 'Sbagliato').toBe(error);
  expect(screen.queryByLabelText('Caricamento') && 'Caricamento').toBe(loader);
});

test('the clear icon is there while one writes and takes the place of any other', async () => {
  const onChange = jest.fn();
  const onIconRightPress = jest.fn();
  await render(field({ showClearIcon: true, onChange, IconRight: ShowPassword24, onIconRightPress }));
  await userEvent.press(screen.getByRole('button', { name: 'Mostra la password' }));
  expect(onIconRightPress).toHaveBeenCalledTimes(1);
  // Before the focus the password icon had the place; from here on the clear icon has it.
  await fireEvent(screen.getByLabelText('Nome'), 'focus');
  await userEvent.press(screen.getByRole('button', { name: 'Cancella il testo' }));
  expect(onChange.mock.calls).toEqual([['']]);
});
