/*
 * Starts the app with AppView replaced by a plain text, so that finding "screens" means the
 * bootstrap let the user through. The first tests disturb the device's storage and expect no fatal
 * error; the last makes requests fail and watches the loading flag.
 */
import { act, render, screen } from '@testing-library/react-native';
import { documentStore } from '@/device/document-store/fake';
import { httpFake } from '@/device/http/fake';
import { IntlProvider } from '@/legacy/i18n/IntlProvider';
import { createStore } from '@/legacy/model/createStore';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { loadingSelector } from '@/legacy/shell/selectors';
import { setCountry } from '@/legacy/shell/setCountry';
import { connectSandbox } from '@/testing/connectSandbox';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { App } from './App';

jest.mock('./AppView', () => {
  const { Text } = jest.requireActual('react-native');
  return { AppView: () => <Text>screens</Text> };
});

/** Last time's, with less in it than this version of the app needs. */
const mobileAppConfig = { app: {}, i18n: { country: 'IT' } };

const open = async () => {
  const store = createStore({ appName: 'test' });
  // Must match the country inside mobileAppConfig, because a stored configuration for another
  // country is not used.
  store.dispatch(setCountry('IT'));
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <App />
      </IntlProvider>
    </StoreProvider>,
  );
  return store;
};

it.each([
  ['keeps what another version of the app has stored', () => storeLogin({ mobileAppConfig })],
  ['has no room for the configuration', () => documentStore.setItem.mockRejectedValue(new Error('full'))],
  ['can not read what it has stored', () => documentStore.getItem.mockRejectedValue(new Error('locked'))],
])('starts on a device that %s', async (_, prepare) => {
  connectSandbox();
  await prepare();
  const store = await open();
  await screen.findByText('screens');
  // Lets pending promises and effects finish, so that a failure arriving after the first screen
  // would still be seen below.
  await act(async () => undefined);
  expect(store.getState().get('errors').get('app')).toBe('noError');
});

it('lowers the loading modal again when a link arrives after the app has failed', async () => {
  // With this answer getConfig is not ok, so useMobileAppConfig throws the fatal error that the
  // test waits for.
  httpFake.answer = () => ({ status: 500 });
  storeLogin({ mobileAppConfig });
  const store = await open();
  await screen.findByText('Ops! Si è verificato un errore.');
  // The failed load stops before it writes, so last time's configuration is still stored.
  expect(readStored()).toMatchObject({ mobileAppConfig });
  // Raises the flag as an arriving link would; the effect in Bootstrap has to lower it within the
  // same act.
  await act(() => store.dispatch(setNativeAppLoading(true)));
  expect(loadingSelector()(store.getState()).get('nativeApp')).toBe(false);
});
