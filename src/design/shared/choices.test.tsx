/*
 * Presses checkboxes and radios as a user would and compares two things: what `onChange` was told
 * and what is shown as ticked. The two differ when the values come from outside, since a press
 * then reports a change without making it. One mock serves all tests and is cleared before each.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Checkbox } from '../kelvora-ui/Checkbox';
import { CheckboxGroup } from '../kelvora-ui/CheckboxGroup';
import { Radio } from '../kelvora-ui/Radio';
import { RadioGroup } from '../kelvora-ui/RadioGroup';

const values = ['a', 'b', 'c'];
const onChange = jest.fn();
/**
 * The value is the second argument of `onChange`.
 */
const reported = () => onChange.mock.calls.map(([, value]) => value);
/**
 * Answers in the order of `values`, whatever the order of ticking; that order shows only in
 * `reported`.
 */
const ticked = () => values.filter((name) => screen.queryByRole('checkbox', { name, checked: true }));

const boxes = values.map((value) => (
  <Checkbox key={value} name="group" value={value}>
    {value}
  </Checkbox>
));

/**
 * Each letter of `names` is one press, made in turn: 'acbc' presses a, c, b and c again.
 */
const pressAll = async (role: 'checkbox' | 'radio', names: string) => {
  for (const name of names) await userEvent.press(screen.getByRole(role, { name }));
};

beforeEach(() => onChange.mockClear());

test('a group of checkboxes keeps the order in which they were ticked', async () => {
  await render(
    <CheckboxGroup name="group" onChange={onChange}>
      {boxes}
    </CheckboxGroup>,
  );
  // The second press of c takes it out of the middle, and a and b keep their places.
  await pressAll('checkbox', 'acbc');
  expect(reported()).toEqual([['a'], ['a', 'c'], ['a', 'c', 'b'], ['a', 'b']]);
  expect(ticked()).toEqual(['a', 'b']);
});

test('a group that is given its values only reports what would change', async () => {
  await render(
    <CheckboxGroup name="group" checked={['b']} onChange={onChange}>
      {boxes}
    </CheckboxGroup>,
  );
  // The group stays at b throughout, so both reports start from there: a is added to it, then b is
  // taken from it.
  await pressAll('checkbox', 'ab');
  expect(reported()).toEqual([['b', 'a'], []]);
  expect(ticked()).toEqual(['b']);
});

test('a radio is never taken back, but reported again', async () => {
  await render(
    <RadioGroup name="group" defaultChecked="a" onChange={onChange}>
      {values.map((value) => (
        <Radio key={value} name="group" value={value} disabled={value === 'c'}>
          {value}
        </Radio>
      ))}
    </RadioGroup>,
  );
  // The second press of b is reported although b is chosen already; c is disabled and reports
  // nothing.
  await pressAll('radio', 'bbc');
  expect(reported()).toEqual(['b', 'b']);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('b');
});

test('a checkbox alone keeps its own state, unless it was given one at first', async () => {
  const checkbox = (checked?: boolean) => (
    <Checkbox checked={checked} onChange={onChange}>
      {values[0]}
    </Checkbox>
  );
  await render(checkbox());
  await pressAll('checkbox', 'a');
  expect(ticked()).toEqual(['a']);
  // Unmounting makes the next checkbox start with fresh state instead of inheriting the tick.
  await screen.unmount();
  await render(checkbox(true));
  await pressAll('checkbox', 'a');
  expect(ticked()).toEqual(['a']);
  // Losing its `checked` doesn't make the checkbox keep its own state: it shows as unticked, and a
  // press reports true but ticks nothing.
  await screen.rerender(checkbox());
  await pressAll('checkbox', 'a');
  expect(ticked()).toEqual([]);
  expect(reported()).toEqual([true, false, true]);
});
