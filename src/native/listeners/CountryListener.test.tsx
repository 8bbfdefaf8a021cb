/*
 * Renders the listener around a small app and checks which country it starts with, what it stores
 * and tags, and that another country mounts the app anew. `open` returns once the children are on
 * the screen, so the choice of the country is over by then.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { crashService } from '@/device/crash-service/fake';
import { documentStore, documentStoreFake } from '@/device/document-store/fake';
import { localeFake } from '@/device/locale/fake';
import { countrySelector } from '@/legacy/api/configSelectors';
import { createStore } from '@/legacy/model/createStore';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { loadingSelector } from '@/legacy/shell/selectors';
import { changeCountry } from '@/services/localization/changeCountry';
import { readStored } from '@/testing/storedLogin';
import { CountryListener } from './CountryListener';

const open = async () => {
  const store = createStore({ appName: 'test' });
  // Called by an effect without dependencies, so its count tells how often the app was mounted.
  const begin = jest.fn();
  const App = () => {
    useEffect(begin, []);
    return <Text>app</Text>;
  };
  await render(
    <StoreProvider store={store}>
      <CountryListener>
        <App />
      </CountryListener>
    </StoreProvider>,
  );
  await screen.findByText('app');
  return { begin, store, getCountry: () => countrySelector()(store.getState()) };
};

// The columns are the stored country, the device's own, the expected one and the expected tags.
// Only the default sets a tag here: DE is not served, so IT is chosen, tagged and stored.
it.each([
  ['the stored country, whatever it is', 'ES', 'IT', 'ES', []],
  ['the device’s own country', undefined, 'IT', 'IT', []],
  ['the default, where the app doesn’t serve the device’s', undefined, 'DE', 'IT', [['country', 'IT']]],
  ['the default, on a device that names none', undefined, null, 'IT', [['country', 'IT']]],
])('starts with %s', async (_, stored, own, country, tags) => {
  if (stored) documentStoreFake.items['local-storage-db'] = JSON.stringify({ generic: { country: stored } });
  localeFake.country = own;
  const { getCountry, store } = await open();
  expect(getCountry()).toBe(country);
  expect(readStored()).toMatchObject({ country });
  expect(crashService.setTag.mock.calls).toEqual(tags);
  expect(loadingSelector()(store.getState()).get('nativeApp')).toBe(true);
});

it('starts all the same on a device that stores nothing', async () => {
  // The failed read counts as no stored country and the failed write is ignored, so neither keeps
  // the children from showing.
  documentStore.getItem.mockRejectedValue(new Error('The store is broken.'));
  documentStore.setItem.mockRejectedValue(new Error('The store is broken.'));
  const { getCountry } = await open();
  expect(getCountry()).toBe('IT');
});

it('starts the app anew in another country', async () => {
  const { begin, store } = await open();
  expect(begin).toHaveBeenCalledTimes(1);
  // The children disappear until ES is stored, then mount under a new key. That is the second call
  // of `begin`.
  await act(() => store.dispatch(changeCountry('ES')));
  await screen.findByText('app');
  expect(begin).toHaveBeenCalledTimes(2);
  expect(readStored()).toMatchObject({ country: 'ES' });
  expect(crashService.setTag).toHaveBeenLastCalledWith('country', 'ES');
});
