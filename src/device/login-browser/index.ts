/*
 * Runs a login in the system's browser session and reduces the result to two cases: success with
 * the redirect address, or closed.
 */
import { getCustomTabsSupportingBrowsersAsync, openAuthSessionAsync } from 'expo-web-browser';
import { platform } from '@/device/platform';
import type { LoginBrowser } from './types';

export const loginBrowser: LoginBrowser = {
  isAvailable: async () => {
    if (platform.os === 'ios') return true;
    // Android needs an installed browser that supports Custom Tabs; an empty list means that there
    // is none.
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  open: async (url, redirectUri) => {
    const result = await openAuthSessionAsync(url, redirectUri, {
      dismissButtonStyle: 'cancel',
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: false,
      preferEphemeralSession: false,
      showTitle: false,
    });
    // Cancelled, dismissed and all other results count as closed.
    return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'closed' };
  },
};
