import { act, render, screen } from '@testing-library/react-native';
import { httpFake } from '@/device/http/fake';
import { IntlProvider } from '@/legacy/i18n/IntlProvider';
import { createStore } from '@/legacy/model/createStore';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { loadingSelector } from '@/legacy/shell/selectors';
import { setCountry } from '@/legacy/shell/setCountry';
import { readStored, storeLogin } from '@/testing/storedLogin';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { App } from './App';

jest.mock('./AppView', () => ({ AppView: () => null }));

const open = async () => {
  const store = createStore({ appName: 'test' });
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

it('lowers the loading modal again when a link arrives after the app has failed', async () => {
  httpFake.answer = () => ({ status: 500 });
  const mobileAppConfig = { app: { minSupportedVersion: '1' }, i18n: { country: 'IT' } };
  storeLogin({ mobileAppConfig });
  const store = await open();
  await screen.findByText('Ops! Si è verificato un errore.');
  expect(readStored()).toMatchObject({ mobileAppConfig });
  await act(() => store.dispatch(setNativeAppLoading(true)));
  expect(loadingSelector()(store.getState()).get('nativeApp')).toBe(false);
});
