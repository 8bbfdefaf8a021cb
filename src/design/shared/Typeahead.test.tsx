/*
 * Runs two typeahead fields through typing, waiting, answering and choosing, with timers and
 * requests under the test's control. A request hangs until `answer` settles it or the stored
 * failure is called, which lets a test decide in which order answers arrive. The usual order is to
 * open, type, let 500 milliseconds pass, then answer; without the wait there is no request to
 * settle. One group covers the page on a phone, the last test the list under the field.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { windowSizeFake } from '@/device/window-size/fake';
import { KelvoraProvider } from '../kelvora-ui/KelvoraProvider';
import { Typeahead } from '../kelvora-ui/Typeahead';
import { Typeahead as ToolkitTypeahead } from '../ui-toolkit/Typeahead';
import { UIToolkitProvider } from '../ui-toolkit/UIToolkitProvider';

const onSuggestion = jest.fn();
/**
 * Settles the request for a text, by that exact text. Asking again for the same one replaces the
 * earlier entry.
 */
const answers = new Map<string, (towns: readonly string[]) => void>();
const failures = new Map<string, () => void>();

/** Waits until the test answers. */
const getSuggestions = jest.fn(
  (text: string) =>
    new Promise<{ label: string }[]>((resolve, reject) => {
      answers.set(text, (towns) => resolve(towns.map((label) => ({ label }))));
      failures.set(text, () => reject(new Error('offline')));
    }),
);

/**
 * The async `act` lets the promise's followers run and the result be drawn before the test goes
 * on. For a text that was never asked for nothing happens.
 */
const answer = (text: string, towns: readonly string[]) => act(async () => answers.get(text)?.(towns));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/**
 * User events wait between their steps, which under fake timers would never end unless the clock
 * is moved for them.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

/**
 * Keeps the text as a caller would, so that a choice reported through `onChange` comes back as the
 * field's value.
 */
function Search({ Field }: { Field: typeof Typeahead | typeof ToolkitTypeahead }) {
  const [town, setTown] = useState('');
  const props = { label: 'Dove?', name: 'town', value: town, onChange: setTown, getSuggestions, onSuggestion };
  return <Field {...props} placeholder="Città" suggestionsIntroText="Forse cercavi" />;
}

/**
 * Both providers stand around the field, so either kind can be drawn. The focus is what opens the
 * page on a phone.
 */
const open = async (Field: typeof Typeahead | typeof ToolkitTypeahead) => {
  await render(
    <KelvoraProvider country="IT" initialTranslations={{ 'typeahead.noSuggestionsFound': 'Niente per {value}' }}>
      <UIToolkitProvider country="IT" initialTranslations={{}}>
        <Search Field={Field} />
      </UIToolkitProvider>
    </KelvoraProvider>,
  );
  await fireEvent(screen.getByPlaceholderText('Città'), 'focus');
};

/** Writes where one can write now, which may be the page over the field. */
const type = async (text: string) => {
  // The field of the page comes after the one it covers, so the last match is the one in use.
  const field = screen.getAllByPlaceholderText('Città').at(-1);
  if (field) await fireEvent.changeText(field, text);
};

const rows = () => screen.queryAllByRole('menuitem').length;
const isLoading = () => screen.queryByLabelText('Caricamento') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  answers.clear();
  // Forgets the calls but keeps the implementation, which the next test needs.
  getSuggestions.mockClear();
  onSuggestion.mockClear();
});
afterEach(() => jest.useRealTimers());

describe('on a phone, in a page of its own', () => {
  test('only the text that stood for a while is asked for, and only its answer counts', async () => {
    await open(Typeahead);
    // One is the field itself, the other the field in the page over it.
    expect(screen.getAllByLabelText('Dove?')).toHaveLength(2);
    await type('rom');
    await pass(500);
    expect(getSuggestions.mock.calls.map(([text]) => text)).toEqual(['rom']);
    // Typed before 'rom' is answered, which makes that answer outdated when it comes.
    await type(' ROMA ');
    await answer('rom', ['Late']);
    expect(screen.queryByText('Late')).toBeNull();
    await pass(500);
    await answer(' ROMA ', ['Roma Nord', 'Roma']);
    expect(rows()).toBe(2);
    // Case and outer blanks don't matter for a match: ' ROMA ' stands for 'Roma' but not for 'Roma
    // Nord', and is reported as typed though nothing was pressed.
    expect(onSuggestion.mock.calls).toEqual([[{ label: 'Roma' }, 'typed']]);
  });

  test('a choice closes the page and asks for nothing more', async () => {
    await open(Typeahead);
    await type('ro');
    await pass(500);
    await answer('ro', ['Roma']);
    await user.press(screen.getByText('Roma'));
    // Longer than the wait before a request, so a search for the chosen text would have shown up
    // in the count below.
    await pass(1000);
    expect(screen.getByPlaceholderText('Città')).toHaveDisplayValue('Roma');
    expect(onSuggestion.mock.calls).toEqual([[{ label: 'Roma' }, 'selected']]);
    expect(getSuggestions).toHaveBeenCalledTimes(1);
  });

  test('without suggestions it says so, and without an answer it shows no list', async () => {
    await open(Typeahead);
    await type('xyz');
    // The loader is there from the first letter, before any request has gone out.
    expect(isLoading()).toBe(true);
    await pass(500);
    await answer('xyz', []);
    expect(screen.getByText('Niente per xyz')).toBeOnTheScreen();
    await type('xy');
    await pass(500);
    // A failed request ends the loading but isn't taken for an empty answer, so the text about no
    // suggestions stays away.
    await act(async () => failures.get('xy')?.());
    expect(isLoading()).toBe(false);
    expect(screen.queryByText(/Niente/)).toBeNull();
  });
});

test.each([
  ['the toolkit on a phone', ToolkitTypeahead, 360],
  ['the design system on a wide window', Typeahead, 1100],
])('%s drops the list down under the field', async (_name, Field, width) => {
  windowSizeFake.resize({ width, height: 800 });
  await open(Field);
  // A single field means that no page was laid over it.
  expect(screen.getAllByPlaceholderText('Città')).toHaveLength(1);
  await type('ro');
  await pass(500);
  await answer('ro', ['Roma', 'Rovigo']);
  expect(screen.getByText('Forse cercavi')).toBeOnTheScreen();
  await user.press(screen.getByText('Rovigo'));
  expect(screen.getByPlaceholderText('Città')).toHaveDisplayValue('Rovigo');
  expect(rows()).toBe(0);
});
