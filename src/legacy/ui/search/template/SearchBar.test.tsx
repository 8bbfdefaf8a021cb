import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { httpFake } from '@/device/http/fake';
import { IntlProvider } from '../../../i18n/IntlProvider';
import { createStore } from '../../../model/createStore';
import { SUGGESTIONS_GOT } from '../../../model/entities/suggestions/suggestionActions';
import { setSize } from '../../../model/slices/layout';
import { StoreProvider } from '../../../model/storeBindings';
import { SearchBar } from '../SearchBar';

const service = (id: number, name: string) => ({ id, name, uuid: `uuid ${id}`, uuid_nodash: `${id}` });
const isNamed = (name: string) => expect.objectContaining({ name });

/** Sends a text while "Idraulico" is suggested, and tells what came of it. */
const send = async (text: string, { windowWidth = 390 } = {}) => {
  const asked: (string | null)[] = [];
  httpFake.answer = ({ headers, url }) => {
    const query = new URL(url).searchParams.get('q');
    asked.push(query);
    expect(headers).toMatchObject({ Referer: expect.stringMatching(/^https:/) });
    const found = ['Pittore edile', 'Pittore'].map((name, index) => service(index, name));
    return query === 'fail'
      ? { status: 500 }
      : { body: found.filter(({ name }) => name.toLowerCase().includes(query ?? '')) };
  };
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  store.dispatch(setSize({ screenHeight: 800, screenWidth: windowWidth, windowHeight: 800, windowWidth }));
  store.dispatch({ payload: { data: [service(7, 'Idraulico')], domain: 'TAGS' }, type: SUGGESTIONS_GOT });
  const onSearch = jest.fn();
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <SearchBar onSearch={onSearch} />
      </IntlProvider>
    </StoreProvider>,
  );
  const input = screen.getByPlaceholderText('Cosa stai cercando?');
  await fireEvent(input, 'change', { nativeEvent: { text } });
  if (windowWidth < 640) await fireEvent(input, 'submitEditing');
  else await fireEvent.press(screen.getByRole('button', { name: 'Cerca' }));
  if (text !== '') await waitFor(() => expect(onSearch).toHaveBeenCalled());
  return { asked, choices: onSearch.mock.calls.map(([choice]) => choice) };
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

test('wide windows have a button to send the text', async () => {
  expect(await send('Idraulico', { windowWidth: 640 })).toMatchObject({ choices: [{ text: 'idraulico' }] });
});
