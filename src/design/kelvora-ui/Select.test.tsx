/*
 * Tests the select through its roles: what it reports when an option is chosen or cleared, and how
 * its menu behaves once disabled.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { keyboardFake } from '@/device/keyboard/fake';
import { placeViews } from '@/testing/placeViews';
import { Select, type SelectProps } from './Select';

/**
 * Values are the positions as strings, "0" to "2".
 */
const options = ['Oggi', 'Domani', 'Dopo'].map((label, index) => ({ label, value: `${index}` }));
const onChange = jest.fn();
const onFocus = jest.fn();
const onBlur = jest.fn();

/**
 * Props given by a test come last and so override the common ones.
 */
const select = (props?: Partial<SelectProps>) => (
  <Select label="Quando?" options={options} {...{ onChange, onFocus, onBlur }} {...props} />
);

beforeEach(() => {
  placeViews();
  // The mocks are shared by the tests, so their calls are cleared to let each count from zero.
  jest.clearAllMocks();
});

test('it reports the choice with its place, and nothing when that is cleared', async () => {
  await render(select({ defaultValue: '0' }));
  // The accessible name joins the label and the chosen option.
  await userEvent.press(screen.getByRole('combobox', { name: 'Quando?, Oggi' }));
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(onBlur).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('menuitem', { name: 'Dopo' }));
  expect(onBlur).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('menuitem')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Cancella il testo' }));
  // One call for each change: first the option at index 2, then an empty list for the clearing.
  expect(onChange.mock.calls).toEqual([[[{ index: 2, value: '2' }]], [[]]]);
});

test('its menu closes when it is disabled, and leaves nobody listening', async () => {
  await render(select());
  await userEvent.press(screen.getByRole('combobox'));
  expect(screen.getAllByRole('menuitem')).toHaveLength(3);
  // Disabled while the menu is open, which must close it and drop its keyboard listeners.
  await screen.rerender(select({ disabled: true }));
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(keyboardFake.listenerCount()).toBe(0);
  // A press on the disabled field must not open it again.
  await userEvent.press(screen.getByRole('combobox'));
  expect(screen.queryByRole('menuitem')).toBeNull();
});
