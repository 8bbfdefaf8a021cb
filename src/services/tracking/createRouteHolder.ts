import type { LocationParts } from './cleanLocation';

export type RouteInfo = LocationParts & { routeName: string };

/** Where the user is, for the events of one tracker. Empty texts until the first update. */
export const createRouteHolder = <Update>(getRoute: (update: Update) => RouteInfo) => {
  let route: RouteInfo = { hash: '', pathname: '', routeName: '', search: '' };
  return {
    get info(): RouteInfo {
      return route;
    },
    update: (update: Update): void => {
      route = getRoute(update);
    },
  };
};
