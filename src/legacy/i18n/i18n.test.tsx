/*
 * Checks the older texts from the table up to the drawn screen: messages filled through the hook
 * and as elements, plurals, relative times and dates. Messages run inside a real store and
 * provider, because the country in the configuration picks the table. The last test reads the
 * source code itself and compares the ids it finds with the table.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createStore } from '../model/createStore';
import { StoreProvider } from '../model/storeBindings';
import { FormattedMessage } from './FormattedMessage';
import { FormattedPlural } from './FormattedPlural';
import { formatDate } from './formatDate';
import { getTranslations } from './getTranslations';
import { IntlProvider } from './IntlProvider';
import { RelativeTime } from './RelativeTime';
import { formatRelativeTime, getTimeDistance } from './timeDistance';
import { type TextValue, useFormatMessage } from './useFormatMessage';

/**
 * Returns a wrapper component whose store holds just the country that `IntlProvider` selects.
 */
const inCountry = (country: string) => {
  const store = createStore({ appName: 'test', initialState: { config: { i18n: { country } } } });
  return ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>
      <IntlProvider>{children}</IntlProvider>
    </StoreProvider>
  );
};

// Numbers get Italian grouping, so 20000 reads 20.000. The value '$& {name}' must come out
// untouched, neither taken as a replacement pattern nor filled again. `toString` exists on every
// plain object, so it shows that only the table's own keys count.
test.each<[string, string, Record<string, TextValue> | undefined, string]>([
  ['IT', 'global.generic.price', undefined, 'Prezzo'],
  ['IT', 'global.generic.price.labels.range', { minimum: 10, maximum: 20000, currency: '€' }, 'Da 10€ a 20.000€'],
  ['IT', 'domain.reviews.numberPlural', { count: 0 }, '0 recensioni'],
  [
    'IT',
    'domain.quotes.hireMerchant.confirm.question',
    { name: '$& {name}' },
    'Sei sicuro di voler assumere $& {name}?',
  ],
  ['IT', 'global.generic.distance', {}, ' Km'],
  ['IT', 'toString', undefined, 'toString'],
  ['ES', 'global.generic.price', undefined, 'global.generic.price'],
])('in %s, "%s" with %j reads "%s"', async (country, id, values, text) => {
  const { result } = await renderHook(useFormatMessage, { wrapper: inCountry(country) });
  expect(result.current({ id, values })).toBe(text);
});

test('a drawn message takes elements as values, and the form for 1 is for 1 alone', async () => {
  // `zero` is given on purpose: Italian ignores it, so 0 must read '0 ore'.
  const hours = (value: number) => (
    <FormattedPlural
      value={value}
      zero="nessuna ora"
      one={<FormattedMessage id="global.generic.date.formattedHour" values={{ hours: value }} />}
      other={<FormattedMessage id="global.generic.date.formattedHours" values={{ hours: value }} />}
    />
  );
  const Prices = () =>
    [0, 1, 2].map((value) => (
      <FormattedMessage
        key={value}
        id="global.generic.price.labels.generic"
        values={{ price: hours(value), currency: '!' }}
      />
    ));
  await render(<Prices />, { wrapper: inCountry('IT') });
  expect(screen.getByText('0 ore!')).toBeTruthy();
  expect(screen.getByText('1 ora!')).toBeTruthy();
  expect(screen.getByText('2 ore!')).toBeTruthy();
});

// Distances are cut off, not rounded: 119 seconds are 1 minute, 15 days are 2 weeks, 73 days are 2
// months. A distance of 0 reads as past.
test.each([
  ['2026-03-14T10:00:00Z', '0 secondi fa'],
  ['2026-03-14T09:59:59Z', '1 secondo fa'],
  ['2026-03-14T10:01:59Z', 'tra 1 minuto'],
  ['2026-03-14T08:00:00Z', '2 ore fa'],
  ['2026-03-08T10:00:00Z', '6 giorni fa'],
  ['2026-02-27T10:00:00Z', '2 settimane fa'],
  ['2025-12-31T10:00:00Z', '2 mesi fa'],
  ['2028-03-20T10:00:00Z', 'tra 2 anni'],
  ['soon', ''],
])('%s is "%s"', (date, text) => {
  expect(formatRelativeTime(getTimeDistance(date, '2026-03-14T10:00:00Z'))).toBe(text);
});

test('a relative time goes on while it counts minutes', async () => {
  // The fake clock also sets the current date, so 09:01 lies exactly 59 minutes back.
  jest.useFakeTimers({ now: new Date('2026-03-14T10:00:00Z') });
  await render(<RelativeTime date="2026-03-14T09:01:00Z" updateInterval={30} />);
  expect(screen.getByText('59 minuti fa')).toBeTruthy();
  // Two ticks of 30 seconds bring the distance to an hour. Its unit is then no longer second or
  // minute, which clears the interval.
  await act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('1 ora fa')).toBeTruthy();
  await act(() => jest.advanceTimersByTime(7_200_000));
  // Three hours have passed by now, but nothing draws the text anew.
  expect(screen.getByText('1 ora fa')).toBeTruthy();
  jest.useRealTimers();
});

test('dates are written in Italian, invalid ones not at all', () => {
  const options = { weekday: 'long', day: '2-digit', month: 'long', year: 'numeric', timeZone: 'Europe/Rome' } as const;
  // 23:30 UTC on the 4th is 00:30 on the 5th in Rome, hence Thursday.
  expect(formatDate('2026-03-04T23:30:00Z', options)).toBe('giovedì 05 marzo 2026');
  expect(formatDate('soon', options)).toBe('');
});

test('every id that the older application names has a text', () => {
  const texts = getTranslations().IT ?? {};
  // An id may also be the beginning of others that the code puts together.
  const isKnown = (id: string) =>
    Object.hasOwn(texts, id) || Object.keys(texts).some((one) => one.startsWith(`${id}.`));
  const source = join(__dirname, '../..');
  // Finds quoted ids with a known first part and at least two more, like 'global.generic.price'.
  // Test files are left out, as they may name ids without a text.
  const named = globSync('{legacy,native}/**/*.{ts,tsx}', { cwd: source, exclude: (file) => file.includes('.test.') })
    .map((file) => readFileSync(join(source, file), 'utf8'))
    .flatMap(
      (code) =>
        code.match(/(?<=['"])(?:domain|global|requestMaker|searchbar|spa|toasts|ui)(?:\.\w+){2,}(?=['"])/g) ?? [],
    );
  // Proves that the search finds something; with an empty list the next expectation would pass for
  // nothing.
  expect(named).toContain('global.forms.errors.mandatoryField');
  expect(named.filter((id) => !isKnown(id))).toEqual([]);
  // A company field that isn't known keeps its placeholder, so a leftover shows here.
  expect(Object.values(texts).filter((text) => text.includes('{company.'))).toEqual([]);
});
