/*
 * Checks the state rules of `lookOf` as plain values, then a whole button of one kit through its
 * role, its name and presses.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Button } from '../kelvora-ui/Button';
import { lookOf } from './BaseButton';

/**
 * Neither a loading colour nor a disabled background is given, so those rows show the fallbacks:
 * the loading border takes the white of the background, not the grey of the rest state.
 */
const colors = { background: 'white', borderColor: 'grey', hoverBackground: 'pale', disabledBorderColor: 'dark' };
const rest = { disabled: false, loading: false, pressed: false };

test.each([
  [{}, { background: 'white', border: 'grey', opacity: 1 }],
  [{ pressed: true }, { background: 'pale', border: 'pale', opacity: 0.9 }],
  [
    { pressed: true, disabled: true },
    { background: 'white', border: 'dark', opacity: 0.5 },
  ],
  [
    { disabled: true, loading: true },
    { background: 'white', border: 'white', opacity: 1 },
  ],
])('%j', (state, look) => {
  expect(lookOf(colors, { disabled: 0.5, pressed: 0.9 }, { ...rest, ...state })).toEqual(look);
});

test('a loading button keeps its text but takes no press', async () => {
  const onPress = jest.fn();
  const text = 'Continua';
  const at = (loading: boolean) => (
    <Button kind="primary" loading={loading} onPress={onPress}>
      {text}
    </Button>
  );
  await render(at(true));
  // Finding it by name shows that the text still names the button while it is hidden from sight.
  const button = screen.getByRole('button', { name: text, busy: true });
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  await screen.rerender(at(false));
  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});
