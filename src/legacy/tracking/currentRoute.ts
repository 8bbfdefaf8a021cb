/*
 * Holds the location that events report, with a route name added when the caller gives none.
 */
import type { LocationParts } from '@/services/tracking/cleanLocation';
import { createRouteHolder } from '@/services/tracking/createRouteHolder';
import { getPath } from '../routes/getPath';
import { matchPath } from '../routes/router';

const namedRoutes = [{ name: 'merchant_requests', path: getPath('DASHBOARD.MERCHANT.REQUESTS') }];

/**
 * An unlisted path gives an empty name. The exact match keeps paths below a listed one from taking
 * its name.
 */
const findRouteName = (pathname: string): string =>
  namedRoutes.find(({ path }) => matchPath(pathname, { exact: true, path }))?.name ?? '';

/** Where the older screens are, for their events. */
export const currentRoute = createRouteHolder(
  ({ hash, pathname, routeName, search }: LocationParts & { routeName?: string }) => ({
    hash,
    pathname,
    routeName: routeName || findRouteName(pathname),
    search,
  }),
);
