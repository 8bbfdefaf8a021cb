/*
 * Checks what the suggestion list shows and when it opens and closes, with the dataset given
 * directly instead of searched for. `draw` renders the list around an input and focuses it, so the
 * tests begin with the field in use. Owners that take their time are played by promises which the
 * test settles through `finish`. Timers are real here, unlike in tests that have to wait out a
 * typing pause.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { List } from 'immutable';
import { keyboard, keyboardFake } from '@/device/keyboard/fake';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { toSuggestion } from '../../../model/entities/suggestions/SuggestionModel';
import { LocationAutocompleteRight } from './CancelAction';
import { Typeahead } from './Typeahead';
import { TypeaheadInput } from './TypeaheadInput';

/**
 * The names serve as ids too, which makes the entries easy to tell apart.
 */
const dataset = List(['Roma', 'Romano'].map((name) => toSuggestion({ id: name, name })));
const input = () => screen.getByPlaceholderText('Città');

const draw = async (props: Partial<Parameters<typeof Typeahead>[0]> = {}) => {
  const drawn = await drawForm(
    <Typeahead suggestionsLabel="Scegli" {...props}>
      <TypeaheadInput
        form={TEST_FORM}
        name="city"
        placeholder="Città"
        Right={LocationAutocompleteRight}
        showAction
        type="text"
      />
    </Typeahead>,
    { initialValues: { city: 'ro' } },
  );
  // Without the focus no list would be open yet.
  await fireEvent(input(), 'focus');
  return drawn;
};

// The rows also fix what wins: loading hides suggestions that are already there, and `showResults:
// false` silences even the loading. The text in the messages comes from the `value` prop, not from
// the form, which holds "ro" in all the rows.
test.each<[string, Parameters<typeof draw>[0], string[]]>([
  ['suggestions', { dataset, value: 'ro' }, ['Scegli', 'Roma', 'Romano']],
  ['that a text is searched for', { dataset, loading: true, value: 'ro' }, ['Ricerca di "ro" in corso...']],
  ['that it is searching', { dataset, loading: true }, ['Caricamento in corso...']],
  ['that nothing was found', { value: 'ro' }, ['Nessun risultato trovato per', '"ro"']],
  ['what to do', { noValueLabelId: 'searchbar.location.noValue' }, ["Digita l'indirizzo e seleziona un suggerimento"]],
  ['nothing at all', { dataset, loading: true, showResults: false }, []],
])('an open list shows %s', async (_name, props, texts) => {
  await draw(props);
  // The pattern matches any text that isn't empty, so one text too many fails as well as a missing
  // one. A text made of several pieces is joined before it is compared.
  expect(screen.queryAllByText(/./).map(({ children }) => children.join(''))).toEqual(texts);
});

// `finish` does nothing until the choice is made; then the promise's executor puts the real one in
// its place.
test('a choice closes the list once its owner is done with it', async () => {
  let finish: () => void = () => undefined;
  const onChange = jest.fn();
  const onSuggestionSelected = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  await draw({ dataset, onChange, onSuggestionSelected });
  await fireEvent.press(screen.getByRole('button', { name: 'Romano' }));
  expect(onChange).toHaveBeenCalledWith('Romano');
  expect(onSuggestionSelected).toHaveBeenCalledWith(dataset.get(1));
  // The owner's promise is still pending, so the list has to be there.
  expect(screen.getByText('Romano')).toBeOnTheScreen();
  await act(async () => finish());
  expect(screen.queryByText('Romano')).toBeNull();
  // Waits for one turn of the timers, so that a dismissal put off until then is counted.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(keyboard.dismiss).toHaveBeenCalledTimes(1);
});

// Here it is `onChange` that takes long. The text typed in the meantime shows that the user has
// moved on, so the end of the choice must close nothing.
test('who types on while the owner is busy with a choice keeps list and keyboard', async () => {
  let finish: () => void = () => undefined;
  const onChange = () =>
    new Promise<void>((resolve) => {
      finish = resolve;
    });
  await draw({ dataset, onChange });
  await fireEvent.press(screen.getByRole('button', { name: 'Romano' }));
  await fireEvent(input(), 'change', { nativeEvent: { text: 'rom' } });
  await act(async () => finish());
  // The same wait as for a normal choice; without it a late dismissal would go unnoticed.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(screen.getByText('Romano')).toBeOnTheScreen();
  expect(keyboard.dismiss).not.toHaveBeenCalled();
});

// The first `hide` comes without a keyboard having been shown and closes nothing. After a `show`
// the same event takes the list away.
test('the list goes with the keyboard, and not with the focus alone', async () => {
  await draw({ dataset });
  await fireEvent(input(), 'blur');
  await act(() => keyboardFake.hide());
  expect(screen.getByText('Roma')).toBeOnTheScreen();
  await act(() => keyboardFake.show(300));
  expect(screen.getByText('Roma')).toBeOnTheScreen();
  await act(() => keyboardFake.hide());
  expect(screen.queryByText('Roma')).toBeNull();
});

test('the text can be cleared, which opens no list', async () => {
  const { values } = await draw({ dataset });
  // Showing and hiding the keyboard closes the list first, so that it can be seen whether clearing
  // opens it again.
  await act(() => keyboardFake.show(300));
  await act(() => keyboardFake.hide());
  await fireEvent.press(screen.getByRole('button', { name: 'Cancella il testo' }));
  expect(values()).toEqual({ city: '' });
  // No button at all: neither a suggestion nor the clearing one, which needs a value.
  expect(screen.queryByRole('button')).toBeNull();
});
