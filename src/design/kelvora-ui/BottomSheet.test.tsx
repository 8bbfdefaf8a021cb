/*
 * Checks that BottomSheet calls onClose once per closing and uses the handler of the latest
 * drawing. The title passed to each drawing marks which handler ran.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { BottomSheet, useBottomSheetContext } from './BottomSheet';
import { Button } from './Button';

const texts = { open: 'Apri', done: 'Fatto' };
const onClose = jest.fn();

const Trigger = () => (
  <Button kind="primary" onPress={useBottomSheetContext().open}>
    {texts.open}
  </Button>
);
const Done = () => (
  <Button kind="primary" onPress={useBottomSheetContext().close}>
    {texts.done}
  </Button>
);

const sheet = (title: string) => (
  // Each drawing brings another function.
  <BottomSheet Trigger={Trigger} title={title} onClose={() => onClose(title)}>
    <Done />
  </BottomSheet>
);

test('it tells once that it was closed, however often it is drawn', async () => {
  await render(sheet('a'));
  await screen.rerender(sheet('b'));
  await userEvent.press(screen.getByText(texts.open));
  // Redrawn while open, so the handler present at the closing is the one from "c".
  await screen.rerender(sheet('c'));
  expect(onClose).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText(texts.done));
  await screen.rerender(sheet('d'));
  expect(screen.queryByText(texts.done)).toBeNull();
  // No call for the first drawing "a", and none for "d", which came after the closing.
  expect(onClose.mock.calls).toEqual([['c']]);
});
