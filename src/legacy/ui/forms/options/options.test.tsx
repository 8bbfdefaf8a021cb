/*
 * Tests the options of a form by what they leave in the store. Groups are drawn as one component
 * per option under a shared field name, so a tap on one row has to take account of the answer that
 * another row stored. Taps go through the row's role and name, texts through the input beside it.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Map } from 'immutable';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { isFieldTouched } from '../../../forms/formSelectors';
import { Body } from '../../typography/texts';
import { InputView } from '../input/InputView';
import { Checkbox, Switch } from './Checkbox';
import { CheckboxGroup } from './CheckboxGroup';
import type { FillableProps } from './GroupOption';
import { Radio } from './Radio';
import { RadioGroup } from './RadioGroup';

/**
 * Gets `onItemChange` and `value` from the group, which clones its child to add them. That is why
 * they are optional here.
 */
const Fillable = ({ id, onItemChange, value }: Partial<FillableProps> & { id: string }) => (
  <>
    <Body>{id}</Body>
    <InputView
      name={id}
      onChange={({ nativeEvent }) => onItemChange?.(nativeEvent.text)}
      placeholder={`text ${id}`}
      type="text"
      value={value}
    />
  </>
);
const a = Map({ id: 'a' });
const b = Map({ id: 'b' });
const type = (id: string, text: string) =>
  fireEvent(screen.getByPlaceholderText(`text ${id}`), 'change', { nativeEvent: { text } });

test('one answer of a group: a text chooses its option, and an emptied one takes the answer back', async () => {
  const { store, values } = await drawForm(
    [a, b].map((option) => (
      <RadioGroup key={option.get('id')} name="answer" option={option}>
        <Fillable id={option.get('id', '')} />
      </RadioGroup>
    )),
  );
  const press = (name: string) => userEvent.press(screen.getByRole('radio', { name }));
  await press('a');
  expect(values()).toEqual({ answer: { id: 'a' } });
  // The tap also blurs the field, which marks it as touched.
  expect(isFieldTouched(store.getState(), TEST_FORM, 'answer')).toBe(true);
  await type('a', 'x');
  // A tap on the chosen option changes nothing, so `x` survives.
  await press('a');
  expect(values()).toEqual({ answer: { id: 'a', value: 'x' } });
  // Only the `id` moves; the text is kept and now belongs to `b`.
  await press('b');
  expect(values()).toEqual({ answer: { id: 'b', value: 'x' } });
  // Types beside the option that isn't chosen, which chooses it.
  await type('a', 'y');
  expect(values()).toEqual({ answer: { id: 'a', value: 'y' } });
  // Emptying the text of the chosen option clears the whole answer, `id` included.
  await type('a', '');
  expect(values()).toEqual({ answer: {} });
});

test('several answers of a group: each with its own text, in the order in which they were ticked', async () => {
  const { values } = await drawForm(
    [a, b].map((option) => (
      <CheckboxGroup key={option.get('id')} checkbox={option} name="answers">
        <Fillable id={option.get('id', '')} />
      </CheckboxGroup>
    )),
  );
  const press = (name: string) => userEvent.press(screen.getByRole('checkbox', { name }));
  await press('b');
  // The text ticks `a` and puts it at the end, behind `b`.
  await type('a', 'x');
  expect(values()).toEqual({ answers: [{ id: 'b' }, { id: 'a', value: 'x' }] });
  // The text of `a` doesn't show up here, unlike in a radio group, where the text is shared.
  expect(screen.getByPlaceholderText('text b').props.value).toBe('');
  await type('a', 'y');
  // A second tap removes the option from the list.
  await press('b');
  expect(values()).toEqual({ answers: [{ id: 'a', value: 'y' }] });
  // An emptied text unticks its option, too.
  await type('a', '');
  expect(values()).toEqual({ answers: [] });
});

test('a radio holds its text; a disabled row ignores taps, but not on its switch', async () => {
  const [radio, checkbox, toggle] = ['radio', 'checkbox', 'switch'] as const;
  const { values } = await drawForm(
    <>
      <Radio name={radio} translationId="global.actions.close">
        <Body>{radio}</Body>
      </Radio>
      <Checkbox disabled name={checkbox}>
        <Body>{checkbox}</Body>
      </Checkbox>
      <Switch disabled name={toggle}>
        <Body>{toggle}</Body>
      </Switch>
    </>,
  );
  // Of the three taps only the radio's counts, since the other rows are disabled.
  for (const role of [radio, checkbox, toggle]) await userEvent.press(screen.getByRole(role, { name: role }));
  expect(values()).toEqual({ radio: 'Chiudi' });
  // The switch inside the row gets `onChange` directly and isn't told that the row is disabled, so
  // its own event still changes the field.
  const [own] = screen.container.queryAll(({ type: host }) => host === 'AndroidSwitch');
  if (own) await fireEvent(own, 'change', { nativeEvent: { value: true } });
  expect(values()).toEqual({ radio: 'Chiudi', switch: true });
});
