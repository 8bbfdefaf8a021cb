/*
 * Drives the selects through the fake picker, which exposes the props of the picker drawn last.
 * The first two tests draw `Select` in a form and look at what the form stores; the last draws
 * `WheelSelect` on its own with a mock as its `onChange`.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { pickerFake } from '@/device/picker/fake';
import { drawForm } from '@/testing/drawForm';
import { Select } from './Select';
import { WheelSelect } from './WheelSelect';

/**
 * The first is disabled, so `Select` offers the other two; the third gets its text from a
 * translation.
 */
const options = [
  { disabled: true, translation: 'Gennaio', value: '1' },
  { translation: 'Febbraio', value: '2' },
  { translationId: 'global.actions.close', value: '3' },
];

test('what is offered shows, and is stored only once it is chosen', async () => {
  const { values } = await drawForm(
    <Select
      mapFrom={(stored) => String(stored).slice(1)}
      mapTo={(value) => `#${value}`}
      name="month"
      options={options}
    />,
  );
  const offered = [
    { label: 'Febbraio', value: '2' },
    { label: 'Chiudi', value: '3' },
  ];
  // The form holds nothing yet: '2' is merely the first offered option, shown in place of an empty
  // value.
  expect(pickerFake.shown).toMatchObject({ disabled: false, options: offered, value: '2' });
  expect(values()).toEqual({});
  jest.useFakeTimers();
  // The choice is passed on by a timeout, so the timers have to run before the form holds it.
  await act(async () => {
    pickerFake.shown?.onChange('3');
    jest.runAllTimers();
  });
  jest.useRealTimers();
  // `mapTo` stores '3' as '#3', and `mapFrom` cuts the sign off again for the picker.
  expect(values()).toEqual({ month: '#3' });
  expect(pickerFake.shown?.value).toBe('3');
});

test('a single option is shown but locked, and none draws nothing', async () => {
  await drawForm(<Select name="month" options={options.slice(0, 2)} />);
  expect(pickerFake.shown?.disabled).toBe(true);
  await drawForm(<Select name="month" options={options.slice(0, 1)} />);
  // Only the disabled option was passed, so no picker is drawn and the fake still holds the single
  // option of the draw before.
  expect(pickerFake.shown?.options).toHaveLength(1);
});

test('a wheel counts once it is submitted', async () => {
  const onChange = jest.fn();
  await drawForm(<WheelSelect onChange={onChange} options={options} value="2" />);
  const open = () => userEvent.press(screen.getByRole('button', { name: 'Febbraio' }));
  const turn = () => act(async () => pickerFake.shown?.onChange('3'));
  await open();
  await turn();
  await userEvent.press(screen.getByText('Annulla'));
  await open();
  // The turn to '3' was cancelled, so the wheel is back at '2'.
  expect(pickerFake.shown?.value).toBe('2');
  await turn();
  expect(onChange).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Invia'));
  expect(onChange.mock.calls).toEqual([['3']]);
});
