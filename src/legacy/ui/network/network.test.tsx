/*
 * Draws the band and the app's frame over one store and changes status and sizes by dispatching,
 * to check that the frame gives up the height that the band takes. The steps build on each other,
 * so their order matters.
 */
import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { setSize } from '../../model/slices/layout';
import { networkStatuses, setNetworkStatus } from '../../model/slices/networkStatus';
import { StoreProvider } from '../../model/storeBindings';
import { Column } from '../layout/boxes';
import { BaseLayout } from './BaseLayout';
import { NetworkStatus } from './NetworkStatus';

/**
 * The marked column is the frame's direct child, so its parent is the element whose style holds
 * the height.
 */
const app = () => screen.getByTestId('screen').parent;
const band = () => screen.getByText('Sei offline').parent;

test('offline, the app makes room for a band that says so', async () => {
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  await store.dispatch(setSize({ screenHeight: 784, screenWidth: 360, windowHeight: 760, windowWidth: 360 }));
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <NetworkStatus />
        <BaseLayout>
          <Column testID="screen" />
        </BaseLayout>
      </IntlProvider>
    </StoreProvider>,
  );
  expect(screen.queryByText('Sei offline')).toBeNull();
  expect(app()).toHaveStyle({ height: 760 });

  // The frame is measured from the window, not the screen: 760 - 20 = 740.
  await act(() => store.dispatch(setNetworkStatus(networkStatuses.OFFLINE)));
  expect(band()).toHaveStyle({ height: 20 });
  expect(app()).toHaveStyle({ height: 740 });

  // Still offline, on a larger screen: the band grows from 20 to 36.
  await act(() =>
    store.dispatch(setSize({ screenHeight: 812, screenWidth: 375, windowHeight: 768, windowWidth: 375 })),
  );
  expect(band()).toHaveStyle({ height: 36 });

  await act(() => store.dispatch(setNetworkStatus(networkStatuses.ONLINE)));
  expect(screen.queryByText('Sei offline')).toBeNull();
  expect(app()).toHaveStyle({ height: 768 });
});
