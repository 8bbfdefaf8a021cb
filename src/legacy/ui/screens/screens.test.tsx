/*
 * Tries the helpers that screens are wrapped in: counting pages, reading the query, setting the
 * title and linking to the support. The hook runs alone, while the others are drawn within the
 * providers they read from. Stores are created per test, so no state is carried from one to the
 * next.
 */
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { links } from '@/device/links/fake';
import { MemoryRouter } from '@/services/router/router';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { QueryParamsProvider } from '../../routes/QueryParamsProvider';
import { ClickableTranslatedBodySmallWithRouter } from '../tap/clickableTexts';
import { ContactSupport } from './ContactSupport';
import { DocumentTitleHoC } from './DocumentTitleHoC';
import { useLoadMore } from './LoadMoreHoC';
import { WithQueryParamsHoC } from './WithQueryParamsHoC';

describe('useLoadMore', () => {
  // These are judged on the first page, where `more` needs at least 1 * 10 items: 10 are enough
  // and 9 are not. While loading, a list is neither empty nor offers more, whatever its size.
  test.each([
    [{ datasetSize: 10 }, { empty: false, more: true }],
    [{ datasetSize: 9 }, { empty: false, more: false }],
    [{ datasetSize: 0 }, { empty: true, more: false }],
    [{}, { empty: true, more: false }],
    [
      { datasetSize: 0, loading: true },
      { empty: false, more: false },
    ],
    [
      { datasetSize: 10, loading: true },
      { empty: false, more: false },
    ],
  ])('%j of pages of 10', async (list, expected) => {
    const { result } = await renderHook(() => useLoadMore({ ...list, onMore: jest.fn(), pageSize: 10 }));
    expect(result.current).toMatchObject(expected);
  });

  it('counts the pages, and begins anew when the list has shrunk', async () => {
    const onMore = jest.fn();
    const { rerender, result } = await renderHook(
      ({ datasetSize }: { datasetSize?: number }) => useLoadMore({ datasetSize, onMore, pageSize: 10 }),
      { initialProps: { datasetSize: 0 } },
    );
    const offers = [];
    // After the first 10 the next page is asked for, so 20 is measured against 2 * 10. The
    // undefined size offers nothing but doesn't make the hook forget the 20. That is why 15 counts
    // as shrunk and goes back to page 1, where 15 >= 10 holds; on page 2 it would fail.
    for (const datasetSize of [10, 20, undefined, 15, 10]) {
      await rerender({ datasetSize });
      offers.push(result.current.more);
      // The size 10 comes twice, and the length keeps the last one from asking for a page again.
      if (datasetSize === 10 && offers.length === 1) await act(() => result.current.onMore());
    }
    expect(onMore.mock.calls).toEqual([[{ nextPage: 2 }]]);
    expect(offers).toEqual([true, true, false, true, true]);
  });
});

test('a screen gets the query of its location, all of it or what it names', async () => {
  const Screen = jest.fn((_props: { id: string; queryParams: unknown }) => null);
  const Named = WithQueryParamsHoC(['requestUuid', 'autoFocus'])(Screen);
  const All = WithQueryParamsHoC()(Screen);
  // A function, since React skips drawing when it is handed the very same element again; the
  // second drawing needs new ones.
  const screens = () => (
    <MemoryRouter initialEntries={['/a?requestUuid=7&email=a']}>
      <QueryParamsProvider>
        <Named id="named" />
        <All id="all" />
      </QueryParamsProvider>
    </MemoryRouter>
  );
  await render(screens());
  const first = Screen.mock.calls.map(([props]) => props);
  // The round trip through JSON turns the immutable map of `Named` into a plain object, so both
  // can be compared alike. `autoFocus` is named but isn't in the query, so it is left out.
  expect(JSON.parse(JSON.stringify(first))).toEqual([
    { id: 'named', queryParams: { requestUuid: '7' } },
    { id: 'all', queryParams: { email: 'a', requestUuid: '7' } },
  ]);
  await screen.rerender(screens());
  const again = Screen.mock.calls.slice(first.length).map(([props]) => props);
  // Compared by identity, not by content: an equal but new object would restart the effects that
  // depend on it.
  expect(again.map(({ queryParams }, index) => queryParams === first[index]?.queryParams)).toEqual([true, true]);
});

test('a screen sets the title when it opens', async () => {
  const store = createStore({ appName: 'Test' });
  // The function has a name because the wrapper's `displayName` is built from it.
  const Titled = DocumentTitleHoC(['spa.titles.settings.main'])(function Settings() {
    return null;
  });
  expect(Titled).toHaveProperty('displayName', 'DocumentTitleHoC(Settings)');
  await render(
    <StoreProvider store={store}>
      <Titled />
    </StoreProvider>,
  );
  expect(store.getState().get('documentTitle').toJS()).toEqual(['spa.titles.settings.main']);
});

test('the support is reached on its own page', async () => {
  // The address is looked up under `staticPages` by the page's name, and the country decides the
  // language of the text pressed below.
  const config = { i18n: { country: 'IT' }, staticPages: { faqContactForm: 'https://help.example/contact' } };
  await render(
    <StoreProvider store={createStore({ appName: 'Test', initialState: { config } })}>
      <IntlProvider>
        <MemoryRouter>
          <ContactSupport>
            <ClickableTranslatedBodySmallWithRouter translationId="global.actions.contactSupport" />
          </ContactSupport>
        </MemoryRouter>
      </IntlProvider>
    </StoreProvider>,
  );
  await userEvent.press(screen.getByText("Contatta l'assistenza"));
  expect(links.open).toHaveBeenCalledWith('https://help.example/contact');
});
