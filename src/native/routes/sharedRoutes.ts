import { getPath } from '@/legacy/routes/getPath';
import { NoMatch } from '@/legacy/shell/NoMatch';
import { DashboardRedirect } from './DashboardRedirect';
import type { RouteEntry } from './RouteEntry';

/** What customers and merchants have in common. The last row takes every path that is left. */
export const sharedRoutes: readonly RouteEntry[] = [
  { path: getPath('DASHBOARD'), exact: true, component: DashboardRedirect },
  { path: '*', component: NoMatch },
];
