import { build } from '@/device/build';
import type { IncomingLinks } from './types';

/**
 * A phone hands over links to the marketplace's own site. Here the site sends them on to this page, path and query
 * kept, so they get the site's origin back. The address bar then forgets them: a reload is a start without a link.
 */
function takeLink(): string | null {
  const { origin, pathname, search, hash } = window.location;
  if (pathname === '/') return null;
  window.history.replaceState(null, '', '/');
  const { API_BASE_URL, LEGACY_API_BASE_URL } = build.settings;
  return `${LEGACY_API_BASE_URL || API_BASE_URL || origin}${pathname}${search}${hash}`;
}

const link = takeLink();

/** Scripts of the page play the system: `dispatchEvent(new CustomEvent('incoming-link', { detail: url }))`. */
const eventName = 'incoming-link';

export const incomingLinks: IncomingLinks = {
  launchUrl: async () => link,
  listen: (onUrl) => {
    const listener = (event: Event) => onUrl(String((event as CustomEvent).detail));
    window.addEventListener(eventName, listener);
    return () => window.removeEventListener(eventName, listener);
  },
};
