/*
 * Nests the layers that the app's parts depend on and starts two device services after the first
 * mount. The store surrounds everything from ErrorHandler inwards, so all of that can read and
 * dispatch through the store's hooks. Four of the listeners stand beside CountryListener, outside
 * IntlProvider, while LoadingState and whatever is drawn in the window lie inside both. Toasts and
 * App share one ToastsProvider, so a layer moved inwards past one of its users would leave that
 * user without it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toasts } from '@/design/kelvora-ui/Toasts';
import { ToastsProvider } from '@/design/kelvora-ui/ToastsProvider';
import { actionSheet } from '@/device/action-sheet';
import { geolocation } from '@/device/geolocation';
import { safeArea } from '@/device/safe-area';
import { splashScreen } from '@/device/splash-screen';
import { AutologinFrameProvider } from '@/legacy/api/AutologinFrameProvider';
import { ErrorHandler } from '@/legacy/crash-reporting/ErrorHandler';
import { IntlProvider } from '@/legacy/i18n/IntlProvider';
import { legacyStore } from '@/legacy/model/legacyStore';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { BaseLayout } from '@/legacy/ui/network/BaseLayout';
import { NetworkStatus } from '@/legacy/ui/network/NetworkStatus';
import { CountryListener } from './listeners/CountryListener';
import { InitialURLManager } from './listeners/InitialURLManager';
import { KeyboardListener } from './listeners/KeyboardListener';
import { LayoutListener } from './listeners/LayoutListener';
import { LoadingState } from './listeners/LoadingState';
import { NetworkStatusListener } from './listeners/NetworkStatusListener';
import { App } from './start/App';

/** What the platform draws: the providers and listeners under which every screen runs. */
export function RootComponent() {
  // Runs once per mount, after the first commit, so the splash screen isn't told to hide before
  // the tree below has rendered once. React runs the effects of children before those of their
  // parent: a child that asked for a position in its own mount effect would do so before this
  // configuration.
  useEffect(() => {
    geolocation.configure({ authorizationLevel: 'whenInUse', skipPermissionRequests: false });
    splashScreen.hide();
  }, []);

  return (
    <actionSheet.Provider>
      <safeArea.Provider>
        <StoreProvider store={legacyStore}>
          <ErrorHandler>
            <InitialURLManager />
            <KeyboardListener />
            <LayoutListener />
            <NetworkStatusListener />
            <CountryListener>
              <IntlProvider>
                <AutologinFrameProvider>
                  <LoadingState />
                  <View style={styles.window}>
                    <NetworkStatus />
                    <ToastsProvider>
                      <Toasts />
                      <BaseLayout>
                        <App />
                      </BaseLayout>
                    </ToastsProvider>
                  </View>
                </AutologinFrameProvider>
              </IntlProvider>
            </CountryListener>
          </ErrorHandler>
        </StoreProvider>
      </safeArea.Provider>
    </actionSheet.Provider>
  );
}

/**
 * Lets the window take the room its parent has left, instead of only the height of its content.
 */
const styles = StyleSheet.create({ window: { flex: 1 } });
