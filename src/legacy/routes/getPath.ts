import { queryStrings } from './queryStrings';
import { routers, routes } from './routes';
import { buildUrl, type UrlParts } from './urls';

type KeysOf<Group> = {
  [Segment in keyof Group & string]: Group[Segment] extends string
    ? Segment
    : Segment | `${Segment}.${KeysOf<Group[Segment]>}`;
}[keyof Group & string];

/** Names a screen, or a group of screens, by the segments that lead to it. */
export type RouteKey =
  | KeysOf<typeof routes>
  | 'DASHBOARD.MERCHANT.QUOTE'
  | 'PUBLIC.ONBOARDING.TUTORIAL.CUSTOMER'
  /** The first step of the request maker comes from the service's data. */
  | `REQUEST_MAKER.${string}`;

type Group = { readonly [segment: string]: string | Group };

const routeTree: Group = routes;
const pieces: Readonly<Record<string, string>> = routers;

const member = <Value>(record: Readonly<Record<string, Value>>, name: string): Value | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined;

const everyGroupHasAPath = (group: Group): boolean =>
  Object.entries(group).every(
    ([segment, node]) =>
      typeof node === 'string' || (member(pieces, segment) !== undefined && everyGroupHasAPath(node)),
  );

if (!everyGroupHasAPath(routeTree)) throw new Error('All routers must have a path.');

/** Where no screen is. */
const NOWHERE = '/no-such-screen';

const pathOf = (key: string): string => {
  const segments = key.split('.');
  const last = segments.pop() ?? '';
  let group = routeTree;
  let path = '';
  for (const segment of segments) {
    const node = member(group, segment);
    if (node === undefined || typeof node === 'string') throw new Error(`"${key}" is no route: no group "${segment}".`);
    group = node;
    path += pieces[segment];
  }
  const screen = member(group, last);
  const piece = typeof screen === 'string' ? screen : member(pieces, last);
  return piece === undefined ? NOWHERE : path + piece;
};

/** The path of a screen; without `params` it is the pattern that a route matches. */
export const getPath = (key: RouteKey, options: Omit<UrlParts, 'url'> = {}): string =>
  buildUrl({ ...options, url: pathOf(key) });

/** The login, which leads to the named screen afterwards. */
export const getLoginPath = (key: RouteKey): string =>
  getPath('PUBLIC.LOGIN', { query: { [queryStrings.REDIRECT_URI]: getPath(key) } });

const publicPaths = new Set(
  (
    [
      'PUBLIC.ONBOARDING.CROSSROAD',
      'PUBLIC.ONBOARDING.TUTORIAL.CUSTOMER',
      'PUBLIC.ONBOARDING.TUTORIAL.MERCHANT',
      'AUTHENTICATION.LOGIN',
      'AUTHENTICATION.FORGOT_PASSWORD',
      'AUTHENTICATION.RESET_PASSWORD',
      'PUBLIC.LOGIN',
      'PUBLIC.FORGOT_PASSWORD',
      'PUBLIC.RESET_PASSWORD',
    ] satisfies RouteKey[]
  ).map((key) => getPath(key)),
);

/** Whether a guest may open the path without logging in. */
export const isPublicPath = (path = ''): boolean => publicPaths.has(path.split('?')[0] ?? '');
