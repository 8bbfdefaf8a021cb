/*
 * Wraps the routes in the host's callbacks, the default redirect path and the providers of the
 * authentication pages. The three host contexts lie outermost, so everything below can read them,
 * `AuthProvider` included. `ChunkPreloads` is a sibling of `RootProviders` and not a child, so
 * pages start loading ahead even while those providers hold back their own children.
 */
import type { Country } from '@/services/localization/countries';
import { noop } from '@/services/primitives/noop';
import { AuthRoutes } from './AuthRoutes';
import { ChunkPreloads } from './ChunkPreloads';
import { dashboardPath } from './paths';
import { AuthProvider } from './providers/AuthProvider';
import {
  DefaultRedirectUriContext,
  type OnLogin,
  OnLoginCallbackContext,
  type OnLogout,
  OnLogoutCallbackContext,
} from './providers/hostContexts';
import { PreloadProvider } from './providers/PreloadProvider';
import { RootProviders } from './providers/RootProviders';

type AppProps = {
  country: Country;
  /** The path to open after a login that names none. */
  defaultRedirectUri?: string;
  /**
   * Without a callback from the host `noop` takes its place, so code below can call it unchecked.
   */
  onLogin?: OnLogin;
  onLogout?: OnLogout;
};

/** All pages below "/authentication". The host mounts it there. */
export const App = ({ country, defaultRedirectUri = dashboardPath, onLogin = noop, onLogout = noop }: AppProps) => (
  <OnLoginCallbackContext value={{ onLogin }}>
    <OnLogoutCallbackContext value={onLogout}>
      <DefaultRedirectUriContext value={defaultRedirectUri}>
        <AuthProvider country={country}>
          <PreloadProvider>
            <ChunkPreloads />
            <RootProviders>
              <AuthRoutes />
            </RootProviders>
          </PreloadProvider>
        </AuthProvider>
      </DefaultRedirectUriContext>
    </OnLogoutCallbackContext>
  </OnLoginCallbackContext>
);
