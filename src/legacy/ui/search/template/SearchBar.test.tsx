/*
 * Checks what the search bar hands to `onSearch` when a text is sent or a suggestion tapped, with
 * a real store and a fake server that knows two services. A third, "Idraulico", is put into the
 * store beforehand and can be found without a request. `draw` sets this up and gives access to the
 * queries and choices; `hold` lets a test keep answers back while the user goes on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpFake } from '@/device/http/fake';
import { IntlProvider } from '../../../i18n/IntlProvider';
import { createStore } from '../../../model/createStore';
import { SUGGESTIONS_GOT } from '../../../model/entities/suggestions/suggestionActions';
import { setSize } from '../../../model/slices/layout';
import { StoreProvider } from '../../../model/storeBindings';
import { SearchBar } from '../SearchBar';

/**
 * An entry as the server sends it.
 */
const service = (id: number, name: string) => ({ id, name, uuid: `uuid ${id}`, uuid_nodash: `${id}` });
const isNamed = (name: string) => expect.objectContaining({ name });

/** What answers wait for. */
let hold: Promise<void> | undefined;

beforeEach(() => {
  jest.useFakeTimers();
  // A promise left over from another test would hold back the answers of this one.
  hold = undefined;
});
afterEach(() => jest.useRealTimers());

/** The bar while "Idraulico" is suggested, and what comes of it. */
const draw = async ({ windowWidth = 390 } = {}) => {
  // The queries in the order in which they arrived, noted before the answer is held back.
  const asked: (string | null)[] = [];
  httpFake.answer = async ({ headers, url }) => {
    const query = new URL(url).searchParams.get('q');
    asked.push(query);
    // Runs for any request of these tests, so a missing referer makes the request itself fail.
    expect(headers).toMatchObject({ Referer: expect.stringMatching(/^https:/) });
    await hold;
    const found = ['Pittore edile', 'Pittore'].map((name, index) => service(index, name));
    // "pitt" finds both services, "Pittore edile" first; "xyz" finds none; "fail" stands for a
    // server error.
    return query === 'fail'
      ? { status: 500 }
      : { body: found.filter(({ name }) => name.toLowerCase().includes(query ?? '')) };
  };
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  store.dispatch(setSize({ screenHeight: 800, screenWidth: windowWidth, windowHeight: 800, windowWidth }));
  // Stored as the latest answer of the route, which is where sending looks for an exact name
  // before it asks the server.
  store.dispatch({ payload: { data: [service(7, 'Idraulico')], domain: 'TAGS' }, type: SUGGESTIONS_GOT });
  const onSearch = jest.fn();
  const { unmount } = await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <SearchBar onSearch={onSearch} />
      </IntlProvider>
    </StoreProvider>,
  );
  // A function, as the calls are to be read after the test has acted.
  return { asked, choices: () => onSearch.mock.calls.map(([choice]) => choice), unmount };
};

const input = () => screen.getByPlaceholderText('Cosa stai cercando?');
const type = (text: string) => fireEvent(input(), 'change', { nativeEvent: { text } });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Sends a text, and tells what came of it. */
const send = async (text: string) => {
  const { asked, choices } = await draw();
  await type(text);
  await fireEvent(input(), 'submitEditing');
  await pass(0);
  return { asked, choices: choices() };
};

test.each<[string, string, unknown]>([
  [
    'a suggestion by its name',
    'idraULICO',
    { asked: [], choices: [{ suggestion: isNamed('Idraulico'), text: 'idraulico' }] },
  ],
  [
    'else the first that is found',
    'Pitt',
    { asked: ['pitt'], choices: [{ suggestion: isNamed('Pittore edile'), text: 'pitt' }] },
  ],
  ['the text alone when nothing is found', 'xyz', { asked: ['xyz'], choices: [{ text: 'xyz' }] }],
  ['or when the search fails', 'fail', { asked: ['fail'], choices: [{ text: 'fail' }] }],
  ['nothing while nothing is typed', '', { asked: [], choices: [] }],
])('hands on %s', async (_name, text, outcome) => {
  expect(await send(text)).toEqual(outcome);
});

// The button takes the same way as the keyboard's key, so the text arrives in lower case here too.
test('wide windows have a button to send the text', async () => {
  const { choices } = await draw({ windowWidth: 640 });
  await type('Idraulico');
  await fireEvent.press(screen.getByRole('button', { name: 'Cerca' }));
  await pass(0);
  expect(choices()).toMatchObject([{ text: 'idraulico' }]);
});

// The middle column is what the user does while the answer is held back, the last one what
// `onSearch` may have got in the end. After sending twice, the first answer to be dealt with uses
// up the sent text, and the second finds nothing left to hand on.
test.each<[string, (unmount: () => Promise<void>) => Promise<void>, unknown[]]>([
  [
    'chose',
    () => fireEvent.press(screen.getByRole('button', { name: 'Pittore' })),
    [{ suggestion: isNamed('Pittore') }],
  ],
  ['typed on', () => type('pittura'), []],
  ['left', (unmount) => unmount(), []],
  [
    'sent it twice',
    () => fireEvent(input(), 'submitEditing'),
    [{ suggestion: isNamed('Pittore edile'), text: 'pitt' }],
  ],
])('a late answer leads nobody astray who %s', async (_name, goOn, outcome) => {
  const { choices, unmount } = await draw();
  await type('pitt');
  // Lets the search that typing starts finish before answers are held, so that "Pittore" is there
  // to be tapped.
  await pass(500);
  let release: () => void = () => undefined;
  // The executor runs at once, so `release` is the real one from here on.
  hold = new Promise((resolve) => {
    release = resolve;
  });
  await fireEvent(input(), 'submitEditing');
  await pass(0);
  await goOn(unmount);
  release();
  await pass(0);
  expect(choices()).toEqual(outcome);
});
