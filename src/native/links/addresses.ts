import { queryStrings } from '@/legacy/routes/queryStrings';
import { splitUrl } from '@/services/primitives/splitUrl';

/** The address that ends a login in the browser. The login itself consumes it; it opens no screen. */
export const isAuthorizationCallback = (url: string): boolean => url.startsWith('tarvelino://authentication');

export const opensScreen = (url: string): boolean => url !== '' && !isAuthorizationCallback(url);

/** Routers fail on a path whose escapes are broken. */
export const isReadable = (path: string): boolean => {
  try {
    decodeURI(path);
    return true;
  } catch {
    return false;
  }
};

const decode = (text: string): string => (isReadable(text) ? decodeURIComponent(text) : text);

export const pathOf = (url: string): string => splitUrl(url).path;

/**
 * Takes out what makes a screen act by itself: an outside address may open the quote editor, but not send the quote. Looks
 * into the address to which a login leads, too.
 */
export const withoutOrders = (url: string): string => {
  const { anchor, path, query } = splitUrl(url);
  const pieces = query.split('&').flatMap((piece) => {
    const [name = ''] = piece.split('=', 1);
    if (decode(name) === queryStrings.SEND_QUOTE) return [];
    if (decode(name) !== queryStrings.REDIRECT_URI) return [piece];
    const target = decode(piece.slice(name.length + 1));
    const harmless = withoutOrders(target);
    return [harmless === target ? piece : `${name}=${encodeURIComponent(harmless)}`];
  });
  const rest = pieces.join('&');
  return `${path}${rest && `?${rest}`}${anchor}`;
};
