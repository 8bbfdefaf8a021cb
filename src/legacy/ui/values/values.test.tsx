/*
 * Draws each value component inside a `Body`, with a real store and `IntlProvider` around it, and
 * looks for the exact Italian text on the screen. The store holds the country, currency and
 * language that the components read, and the clock stands still so that relative dates keep their
 * wording. Phone numbers are checked as plain strings, without drawing.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { Body } from '../typography/texts';
import { format } from './phoneNumber';
import { TranslatedCurrency } from './TranslatedCurrency';
import { TranslatedDate } from './TranslatedDate';
import { TranslatedHours } from './TranslatedHours';
import { TranslatedPrice } from './TranslatedPrice';

const i18n = { country: 'IT', currency: { code: 'EUR', name: 'Euro', symbol: '€' }, language: { current: 'it' } };
const store = createStore({ appName: 'Test', initialState: { config: { i18n } } });
const range = 'global.generic.price.labels.range';

// At this fixed moment 08:00Z on 14 March is both "oggi" and "2 ore fa", while 13 March is no
// longer today and falls through `shortToday` to the written date.
beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-14T10:00:00Z') }));
afterAll(() => jest.useRealTimers());

// Prices take whole amounts and currency takes cents: 1250 gives 12,50. A price left out counts as
// 0.
test.each<[string, ReactNode]>([
  ['oggi', <TranslatedDate key="" shortToday value="2026-03-14T08:00:00Z" />],
  ['13 marzo', <TranslatedDate key="" day="numeric" month="long" shortToday value="2026-03-13T10:00:00Z" />],
  ['2 ore fa', <TranslatedDate key="" relative value="2026-03-14T08:00:00Z" />],
  ['1 ora', <TranslatedHours key="" hours="1" />],
  ['0 ore', <TranslatedHours key="" hours={0} />],
  ['Ore', <TranslatedHours key="" hours={3} onlyText />],
  ['Da 10€ a 20€', <TranslatedPrice currencyFormat="symbol" id={range} key="" maximum={20} minimum={10} />],
  ['0EUR', <TranslatedPrice currencyFormat="code" id="global.generic.price.labels.generic" key="" />],
  ['-12,50 €', <TranslatedCurrency key="" negative value={1250} />],
])('"%s"', async (text, value) => {
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <Body>{value}</Body>
      </IntlProvider>
    </StoreProvider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// A number without a prefix gets no leading space, because empty groups are dropped before
// joining.
test.each([
  ['+393339876543', '+39 333 987 6543'],
  ['+39 3339876543', '+39 333 987 6543'],
  ['3339876543', '333 987 6543'],
  ['112', '112'],
  [undefined, ''],
])('the phone number %s is written "%s"', (number, text) => expect(format(number)).toBe(text));
