import type { ComponentType, ReactNode } from 'react';
import { QueryParamsProvider } from '@/legacy/routes/QueryParamsProvider';
import { BackButton } from '@/services/router/BackButton';
import { MemoryRouter, Route, Switch } from '@/services/router/router';
import { authenticationRoutes } from '../../routes/authenticationRoutes';
import type { RouteEntry } from '../../routes/RouteEntry';
import { sharedRoutes } from '../../routes/sharedRoutes';
import { authenticationAliases } from '../authenticationAliases';
import { type PendingPath, PendingPaths } from '../PendingPaths';
import { ComingPage, comingPaths } from './ComingPage';

type Props = {
  /** Where the stack begins, and the screen that stands there. */
  root: string;
  Root: ComponentType;
  /** A path that another tree has left for this one. */
  pendingPath?: PendingPath;
  /** The tree's own routes. */
  children?: ReactNode;
};

const toRoutes = (entries: readonly RouteEntry[]) =>
  entries.map((entry) => <Route key={String(entry.path)} {...entry} />);

/**
 * One stack of screens. It stands for the tab bars and sidebars with their stacks, and for each tree's own list of
 * screens; the routes for logging in and out are already the final ones.
 */
export const ScreenStack = ({ children, pendingPath, Root, root }: Props) => (
  <MemoryRouter initialEntries={[root]}>
    <BackButton />
    <PendingPaths pendingPath={pendingPath}>
      <QueryParamsProvider>
        <Switch>
          {authenticationAliases}
          {children}
          {toRoutes(authenticationRoutes())}
          <Route component={Root} exact path={root} />
          <Route component={ComingPage} path={comingPaths} />
          {toRoutes(sharedRoutes)}
        </Switch>
      </QueryParamsProvider>
    </PendingPaths>
  </MemoryRouter>
);
