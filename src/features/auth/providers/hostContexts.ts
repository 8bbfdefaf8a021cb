import { createContext, useContext } from 'react';
import { noop } from '@/services/primitives/noop';
import { dashboardPath } from '../paths';

/** What the host hands to the package. */

export const DefaultRedirectUriContext = createContext<string>(dashboardPath);
DefaultRedirectUriContext.displayName = 'Auth.DefaultRedirectUriContext';

/** The path to open after a login that names none. */
export const useDefaultRedirectUri = (): string => useContext(DefaultRedirectUriContext);

/** The login waits for it, and fails with it. */
export type OnLogin = () => void | Promise<void>;

export const OnLoginCallbackContext = createContext<{ onLogin: OnLogin }>({ onLogin: noop });
OnLoginCallbackContext.displayName = 'Auth.OnLoginCallbackContext';

/** The logout waits for it, but not for long: it is the last who can use the token. */
export type OnLogout = () => void | Promise<void>;

export const OnLogoutCallbackContext = createContext<OnLogout>(noop);
OnLogoutCallbackContext.displayName = 'Auth.OnLogoutCallbackContext';
