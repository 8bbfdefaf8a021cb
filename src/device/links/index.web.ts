/*
 * Opens permitted addresses from a page. `canOpen` looks at the scheme alone.
 */
import { isOpenable } from './isOpenable';
import type { Links } from './types';

export const links: Links = {
  canOpen: async (url) => isOpenable(url),
  open: async (url) => {
    if (!isOpenable(url)) throw new Error('Addresses of this scheme are not opened.');
    // Web addresses get a new tab, which `noopener` keeps from reaching this page.
    if (/^http/i.test(url)) window.open(url, '_blank', 'noopener,noreferrer');
    // Another program takes these; the page stays.
    else window.location.assign(url);
  },
};
