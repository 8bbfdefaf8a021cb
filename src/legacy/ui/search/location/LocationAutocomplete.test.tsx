/*
 * Drives the address field against a fake geocoder under fake timers and checks the form's values,
 * the screen, the callbacks and the mocked tracker. A search that goes out is parked in `searches`
 * until the test answers or fails it by index, so a test can let a later search be answered before
 * an earlier one. The usual order is to type, let the pause run out with `pass`, then `answer`.
 * Both arrays are shared by the tests and emptied before each of them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { httpFake } from '@/device/http/fake';
import { track } from '@/services/tracking/tracker';
import { drawForm, TEST_FORM } from '@/testing/drawForm';
import { change } from '../../../forms/formActions';
import { LocationAutocomplete } from './LocationAutocomplete';

// `track` alone is replaced: the code that builds the events stays real, so the data that reaches
// the tracker can be compared.
jest.mock('@/services/tracking/tracker', () => ({
  ...jest.requireActual('@/services/tracking/tracker'),
  track: jest.fn(),
}));

/**
 * The number is the latitude and its negative the longitude, so swapped or mixed-up coordinates
 * show: "Via Po 2" lies at 2, -2.
 */
const places = { 'Via Po 1': 1, 'Via Po 2': 2, 'Via Roma 3': 3 };
type Place = keyof typeof places;

/**
 * In the order in which the requests went out; the index is what `answer` takes.
 */
const searches: { answer: (...found: Place[]) => void; fail: () => void; query: Record<string, string> }[] = [];
const choicesTold: unknown[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(track).mockClear();
  // Emptied in place, since the fake and the helpers hold on to these very arrays.
  searches.length = 0;
  choicesTold.length = 0;
  httpFake.answer = ({ body, url }) => {
    // The tracking URL doesn't contain "geocoder/autocomplete", so such a request goes on to the
    // next line and gets an empty answer.
    if (url.includes('geocoder/track/autocomplete')) choicesTold.push(JSON.parse(String(body)));
    if (!url.includes('geocoder/autocomplete')) return {};
    // Counted before the push: the search at index 0 is "request 1".
    const requestId = `request ${searches.length + 1}`;
    // Stays pending until the test calls `answer` or `fail`.
    return new Promise((resolve) => {
      const answer = (...found: Place[]) => {
        const results = found.map((fullAddress) => ({
          addressType: 'street_address',
          fullAddress,
          latitude: places[fullAddress],
          longitude: -places[fullAddress],
        }));
        resolve({ body: { requestId, results } });
      };
      const query = Object.fromEntries(new URL(url).searchParams);
      // A failure is an answer with status 500, not a rejected promise.
      searches.push({ answer, fail: () => resolve({ status: 500 }), query });
    });
  };
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, and `act` has the renders done
 * before the test goes on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const input = () => screen.getByPlaceholderText('Indirizzo o città');
const type = (text: string) => fireEvent(input(), 'change', { nativeEvent: { text } });
const choose = (place: Place) => fireEvent.press(screen.getByRole('button', { name: place }));
const asked = () => searches.map(({ query }) => query.q);

/**
 * The wait of 0 ms lets the answer travel through the store to the screen before anything is
 * checked.
 */
const answer = async (search: number, ...found: Place[]) => {
  searches[search]?.answer(...found);
  await pass(0);
};

const draw = async (props: Partial<Parameters<typeof LocationAutocomplete>[0]> = {}, initialValues = {}) => {
  const drawn = await drawForm(
    <LocationAutocomplete
      form={TEST_FORM}
      name="address"
      placeholderId="searchbar.generic.placeholder"
      suggestionsLabelId="searchbar.generic.suggestion.address"
      {...props}
    />,
    { initialValues },
  );
  return { ...drawn, validity: () => drawn.values().geocodeValidity };
};

/**
 * The form's values once a place belongs to the text.
 */
const at = (place: Place) => ({
  address: place,
  addressType: 'street_address',
  geocodeValidity: 'VALID',
  lat: places[place],
  lng: -places[place],
});

// The three waits of 499 ms make 1497 ms in all, yet none of them is a pause of 500 ms, so nothing
// has been asked by then.
test('one request a pause, none for what only looks different, and filters where they are wanted', async () => {
  await draw({ addressFilters: ['locality', 'postal_code'] });
  for (const text of ['v', 'vi', 'via']) {
    await type(text);
    await pass(499);
  }
  // Same text as "via" but for case and spaces: it must not lead to a second request.
  await type(' VIA ');
  expect(asked()).toEqual([]);
  await pass(1000);
  expect(searches.map(({ query }) => query)).toEqual([
    expect.objectContaining({ 'filter[address_component]': 'locality,postal_code', q: 'via' }),
  ]);
});

// The choice writes its name into the field, which is a new text and is searched for in turn. That
// second search is made to fail here, and neither its start nor its end may undo the choice.
test('a chosen address stays valid, whatever the search for its name finds, and is told once for each answer', async () => {
  const onSearch = jest.fn();
  const { validity, values } = await draw({ onSearch });
  await fireEvent(input(), 'focus');
  await type('via po');
  expect(validity()).toBe('INVALID');
  await pass(500);
  await answer(0, 'Via Po 1', 'Via Po 2');
  expect(validity()).toBe('INVALID');
  await choose('Via Po 2');
  await pass(0);
  expect(values()).toEqual(at('Via Po 2'));
  expect(onSearch).toHaveBeenCalledWith({ suggestion: expect.objectContaining({ name: 'Via Po 2' }) });
  expect(screen.queryByText('Via Po 1')).toBeNull();

  await fireEvent(input(), 'focus');
  await pass(500);
  searches[1]?.fail();
  await pass(0);
  expect(asked()).toEqual(['via po', 'Via Po 2']);
  expect(values()).toEqual(at('Via Po 2'));
  expect(choicesTold).toEqual([{ requestId: 'request 1' }]);
});

// The match stands second in the answer and differs in case and in a leading space. The place is
// filled in, while the text remains as it was typed.
test('an address that is typed to its end needs no choice', async () => {
  const { values } = await draw();
  await type(' via PO 1');
  await pass(500);
  await answer(0, 'Via Po 2', 'Via Po 1');
  expect(values()).toEqual({ ...at('Via Po 1'), address: ' via PO 1' });
  // Nobody tapped a suggestion, so the geocoder has no choice to hear of.
  expect(choicesTold).toEqual([]);
});

// Search 1 is answered before search 0. The stale answer would match "Via Po 1", which is no
// longer the text, so no coordinates may turn up, and the end is told once for two searches.
test('an answer that comes late neither replaces the list nor places the new text', async () => {
  const onEndSearch = jest.fn();
  const { values } = await draw({ onEndSearch });
  await fireEvent(input(), 'focus');
  await type('Via Po 1');
  await pass(500);
  await type('Via Roma');
  await pass(500);
  await answer(1, 'Via Roma 3');
  await answer(0, 'Via Po 1');
  expect(screen.getByText('Via Roma 3')).toBeOnTheScreen();
  expect(values()).toEqual({ address: 'Via Roma', geocodeValidity: 'INVALID' });
  expect(onEndSearch).toHaveBeenCalledTimes(1);
});

// The focus comes 300 ms into the pause. It must neither send the search twice nor swallow the
// call of `onEndSearch`.
test('a tap into the field while the search waits leaves its end to be told', async () => {
  const onEndSearch = jest.fn();
  await draw({ onEndSearch });
  await type('via');
  await pass(300);
  await fireEvent(input(), 'focus');
  expect(screen.getByText('Ricerca di "via" in corso...')).toBeOnTheScreen();
  await pass(500);
  await answer(0);
  expect(asked()).toEqual(['via']);
  expect(onEndSearch).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/Nessun risultato trovato per/)).toBeOnTheScreen();
});

// An empty answer is no proof against an address that came with the form; an edit is.
test('an address that stood there from the start stays valid until it is edited', async () => {
  const { validity } = await draw({}, at('Via Po 1'));
  await fireEvent(input(), 'focus');
  await pass(500);
  await answer(0);
  expect(validity()).toBe('VALID');
  await type('Via Po');
  expect(validity()).toBe('INVALID');
});

// The fields are written in the order of `at`, the address first, so the validity that comes after
// it has the last word.
test('who writes an address and then its place is believed', async () => {
  const { store, values } = await draw();
  await act(async () => {
    for (const [field, value] of Object.entries(at('Via Po 1'))) store.dispatch(change(TEST_FORM, field, value));
  });
  await pass(500);
  await answer(0);
  expect(values()).toEqual(at('Via Po 1'));
});

// An empty field that is left is no mistake, hence the focus and blur before anything is typed.
test('leaving a text that is no address is reported, unless a choice follows at once', async () => {
  await draw();
  await fireEvent(input(), 'focus');
  await fireEvent(input(), 'blur');
  await type('via');
  await pass(500);
  await answer(0, 'Via Po 1');
  await fireEvent(input(), 'focus');
  await fireEvent(input(), 'blur');
  // One millisecond short of the 350 after which the report would go out.
  await pass(349);
  await choose('Via Po 1');
  await pass(1000);
  await fireEvent(input(), 'blur');
  await pass(1000);
  expect(track).not.toHaveBeenCalled();

  // The report carries the text as it was on leaving, "po", although "p" stands there by the time
  // it is sent.
  await type('po');
  await fireEvent(input(), 'blur');
  await type('p');
  await pass(350);
  expect(jest.mocked(track).mock.calls.map(([, { data }]) => data)).toEqual([
    { error: 'missing-geographic-information', field: 'address', value: 'po' },
  ]);
});

// At the unmount one search awaits its answer and another its pause: the first must not be told as
// ended, the second must not be sent.
test('nothing of a search outlives its field', async () => {
  const onEndSearch = jest.fn();
  const { unmount } = await draw({ onEndSearch });
  await type('via');
  await pass(500);
  await type('via po');
  await unmount();
  await pass(1000);
  await answer(0, 'Via Po 1');
  expect(asked()).toEqual(['via']);
  expect(onEndSearch).not.toHaveBeenCalled();
});
