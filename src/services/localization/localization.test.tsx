/*
 * Tests the localization contexts, the translation of messages, the loading of text tables and the
 * format of credits. One provider and reader pair of each kind is made up front and shared by the
 * tests that render. The last test steers by hand when each table arrives, to check that late or
 * empty ones have no effect.
 */
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Country } from './countries';
import { createLocalizationContext } from './createLocalizationContext';
import { createTextLoader } from './createTextLoader';
import { createTranslationsContext } from './createTranslationsContext';
import { formatCreditsInCents } from './formatCreditsInCents';
import { translate } from './translate';
import { useTextTable } from './useTextTable';

const { LocalizationProvider, useLocalization } = createLocalizationContext({ name: 'Test' });
const { Translation, TranslationsProvider, useTranslate } = createTranslationsContext({ name: 'Test' });

const Place = () => {
  const { changeCountry, currency, locale } = useLocalization();
  return <Text onPress={() => changeCountry('FR')}>{`${locale} ${currency.name} ${currency.symbol}`}</Text>;
};

test('a provider keeps its country until it is told to change it', async () => {
  const at = (country: Country) => (
    <LocalizationProvider initialCountry={country}>
      <Place />
    </LocalizationProvider>
  );
  // The second render passes Italy, yet the press still finds the Swiss text, as the prop only
  // sets the state at mount. The press then switches to France from inside.
  await render(at('CH'));
  await screen.rerender(at('IT'));
  await userEvent.press(screen.getByText('de-CH Swiss franc CHF'));
  expect(screen.getByText('fr-FR EUR €')).toBeTruthy();
});

test('a reader needs the provider that was made with it', async () => {
  // The same name doesn't join two contexts: this reader finds nothing in the provider of the
  // first pair and throws.
  const other = createLocalizationContext({ name: 'Test' });
  // React reports errors thrown while rendering on the console, which would clutter the output of
  // a test that expects them.
  const silence = jest.spyOn(console, 'error').mockImplementation();
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <LocalizationProvider initialCountry="IT">{children}</LocalizationProvider>
  );
  await expect(renderHook(other.useLocalization, { wrapper })).rejects.toThrow('"useLocalization" is bound to');
  await expect(renderHook(useTranslate)).rejects.toThrow('"useTranslate" is bound to TranslationsProvider');
  silence.mockRestore();
});

test('shows texts', async () => {
  await render(
    <TranslationsProvider value={{ hello: 'Ciao {name}' }}>
      <Text>
        <Translation id="hello" values={{ name: 'Anna' }} />
      </Text>
    </TranslationsProvider>,
  );
  expect(screen.getByText('Ciao Anna')).toBeTruthy();
});

test.each([
  [{ id: 'hello', values: { name: '$&' } }, 'Ciao $&, $&!'],
  [{ id: 'hello', values: { name: 0 } }, 'Ciao {name}, {name}!'],
  [{ id: 'hello', values: { name: '' } }, 'Ciao {name}, {name}!'],
  [{ id: 'hello' }, 'Ciao {name}, {name}!'],
  [{ id: 'empty' }, 'empty'],
  [{ id: 'a.b' }, 'a.b'],
  [{ id: 'constructor' }, 'constructor'],
  [{ id: 'none {name}', values: { name: 'Anna' } }, 'none {name}'],
])('%j reads "%s"', (message, text) => {
  // Each placeholder is filled by a function, so "$&" arrives literally instead of as a
  // replacement pattern. Only the table's own keys count, so "constructor" comes back as an id,
  // and so does "empty", whose text is "".
  expect(translate({ hello: 'Ciao {name}, {name}!', empty: '' }, message)).toBe(text);
});

test.each([
  [1234, '12,34'],
  [7, '0,07'],
  [150000, '1500,00'],
  [-250, '-2,50'],
  [0, '0,00'],
])('%i cents are %s credits', (creditsInCents, text) => {
  expect(formatCreditsInCents({ creditsInCents })).toBe(text);
});

test('a text table that fails to load is an empty one, and an unknown locale is Italian', async () => {
  const none = () => Promise.reject(new Error('offline'));
  const load = createTextLoader({
    de: none,
    es: none,
    fr: none,
    it: async () => ({ default: { hello: 'Ciao' } }),
  });
  // "de-AT" has no loader of its own here and falls back to the one for "de", which rejects;
  // "en-GB" is unknown and so falls to "it".
  expect(await load('de-AT')).toEqual({});
  expect(await load('en-GB')).toEqual({ hello: 'Ciao' });
});

test('only texts of the present locale count, however late others arrive, and no empty table', async () => {
  // Keeps the latest resolver of each locale, so the test decides when and in what order the
  // tables arrive.
  const arrivals = new Map<string, (table: Record<string, string>) => void>();
  const load = (locale: string) => new Promise<Record<string, string>>((resolve) => arrivals.set(locale, resolve));
  const given = { a: 'de' };
  const { result, rerender } = await renderHook((locale: string) => useTextTable(load, locale, given), {
    initialProps: 'de-DE',
  });
  expect(result.current).toBe(given);
  // The given table serves "de-DE", so nothing was asked of the loader.
  expect(arrivals.size).toBe(0);
  await rerender('it-IT');
  await rerender('fr-FR');
  expect(result.current).toBeUndefined();
  await rerender('es-ES');
  await act(async () => arrivals.get('es-ES')?.({}));
  expect(result.current).toBeUndefined();
  // The effect for French runs a second time and its new resolver replaces the first in the map.
  await rerender('fr-FR');
  await act(async () => arrivals.get('fr-FR')?.({ a: 'fr' }));
  // Italian comes last, but its effect was cleaned up when the locale changed, so its table is
  // dropped and French stays.
  await act(async () => arrivals.get('it-IT')?.({ a: 'it' }));
  expect(result.current).toEqual({ a: 'fr' });
});
