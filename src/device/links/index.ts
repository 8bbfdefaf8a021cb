/*
 * Opens addresses whose scheme is permitted; `canOpen` also asks the system whether an app takes
 * them.
 */
import { Linking } from 'react-native';
import { isOpenable } from './isOpenable';
import type { Links } from './types';

export const links: Links = {
  canOpen: async (url) => isOpenable(url) && Linking.canOpenURL(url),
  open: async (url) => {
    if (!isOpenable(url)) throw new Error('Addresses of this scheme are not opened.');
    await Linking.openURL(url);
  },
};
