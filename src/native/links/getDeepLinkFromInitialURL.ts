import { getPath, isPublicPath } from '@/legacy/routes/getPath';
import { queryStrings } from '@/legacy/routes/queryStrings';
import { isAuthorizationCallback, isReadable, pathOf, withoutOrders } from './addresses';

/** Addresses of the marketplace's own site are paths of the app. Some mails put "/autologin" before them. */
const toLink = (url: string, baseUrl: string): string => {
  const rest = url.slice(baseUrl.length);
  const isOwn = url.startsWith(baseUrl) && /^([/?#]|$)/.test(rest);
  return (isOwn ? rest : url).replace(/^\/autologin(?=[/?#]|$)/, '');
};

/** Whoever isn't logged in may see the home page and everything that leads to a login. */
const isForGuests = (path: string): boolean =>
  path === '/' || path.startsWith(`${getPath('AUTHENTICATION')}/`) || isPublicPath(path);

/** What would end the parameter, or change when it is read. */
const encodeTarget = (link: string): string => link.replace(/[%&#+]/g, encodeURIComponent);

/** The path that an address opens; empty when it opens none. It leads a guest through the login where there is need. */
export const getDeepLinkFromInitialURL = ({
  baseUrl,
  isGranted,
  url,
}: {
  baseUrl: string;
  isGranted: boolean;
  url: string;
}): string => {
  // It carries the login's secrets, and no path.
  if (isAuthorizationCallback(url)) return isGranted ? '' : getPath('AUTHENTICATION.LOGIN');
  const link = withoutOrders(toLink(url, baseUrl));
  const path = pathOf(link);
  if (!link || !isReadable(path)) return '';
  if (isGranted || isForGuests(path)) return link;
  return getPath('AUTHENTICATION.LOGIN', { query: { [queryStrings.REDIRECT_URI]: encodeTarget(link) } });
};
