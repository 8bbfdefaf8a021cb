/*
 * Checks that opening a dialog twice still leaves a single thing to close. One press of the button
 * calls `open` two times; the second call has to find the id already listed, or the close icon
 * would still be there after one press.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Button } from './Button';
import { Dialog } from './Dialog';
import { DialogProvider, useDialog } from './DialogProvider';

const text = 'Apri';

function Page() {
  const [open] = useDialog('question');
  return (
    <>
      <Button kind="primary" onPress={() => [open(), open()]}>
        {text}
      </Button>
      <Dialog id="question">
        <Dialog.CloseIcon />
      </Dialog>
    </>
  );
}

test('a dialog that was opened twice closes at once', async () => {
  await render(<Page />, { wrapper: DialogProvider });
  expect(screen.queryByRole('button', { name: 'Chiudi' })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: text }));
  await userEvent.press(screen.getByRole('button', { name: 'Chiudi' }));
  expect(screen.queryByRole('button', { name: 'Chiudi' })).toBeNull();
});
