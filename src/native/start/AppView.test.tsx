/*
 * Plays the part of DeepLinkManager, which is mocked along with the trees, and calls its onOpening
 * by hand. What is checked is that the loading flag in the store follows those calls even if
 * something else has set it in between.
 */
import { act, render } from '@testing-library/react-native';
import { createStore } from '@/legacy/model/createStore';
import { GRANT_REVOKED } from '@/legacy/model/sessionActions';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { loadingSelector } from '@/legacy/shell/selectors';
import { DeepLinkManager } from '../links/DeepLinkManager';
import { setNativeAppLoading } from '../listeners/setNativeAppLoading';
import { AppView } from './AppView';

jest.mock('../links/DeepLinkManager', () => ({ DeepLinkManager: jest.fn(() => null) }));
jest.mock('../trees/InitialRoutesTree', () => ({ InitialRoutesTree: () => null }));
jest.mock('../trees/RoleRoutes', () => ({ RoleRoutes: () => null }));

it('covers the app while it opens a link that came just when the one before it was done', async () => {
  const store = createStore({ appName: 'test' });
  // Without a grant there is no user to load, so DeepLinkManager is mounted right away.
  store.dispatch({ type: GRANT_REVOKED });
  await render(
    <StoreProvider store={store}>
      <AppView country="IT" isInMaintenance={false} isRedirected={false} />
    </StoreProvider>,
  );
  const tell = (isOpening: boolean) =>
    act(async () => jest.mocked(DeepLinkManager).mock.lastCall?.[0].onOpening(isOpening));
  const isCovered = () => loadingSelector()(store.getState()).get('nativeApp');

  // The second link raises the cover before the end of the first lowers it.
  store.dispatch(setNativeAppLoading(true));
  // Screens starts out as opening a link, so false is a change: its effect runs and overwrites the
  // flag raised above.
  await tell(false);
  expect(isCovered()).toBe(false);
  // Another change of state, so the effect raises the cover that the previous step took away.
  await tell(true);
  expect(isCovered()).toBe(true);
});
