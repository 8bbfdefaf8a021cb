import type { Location, MemoryHistory } from 'history';
import { type PropsWithChildren, useState } from 'react';
import { type MemoryRouterProps, type RouteComponentProps, Router, useHistory as useRouterHistory } from 'react-router';
import { createHistory } from './createHistory';

export type { Location } from 'history';
export {
  matchPath,
  /** Asks before a move: its `message`, a function of the location and the action, answers true or the question. */
  Prompt as LeaveConfirmation,
  Redirect,
  Route,
  Router,
  Switch,
  useLocation,
  useParams,
  useRouteMatch,
  withRouter,
} from 'react-router';

/** Every history of the app lives in memory, so an entry always has a position. */
export type History = MemoryHistory;

/** What `withRouter` gives a component, and a route its screen. */
export type RouterProps<Params extends { [Name in keyof Params]?: string } = Record<string, string | undefined>> = Omit<
  RouteComponentProps<Params>,
  'history' | 'location'
> & { history: History; location: Location };

export const useHistory = (): History => useRouterHistory() as History;

/**
 * A stack of screens of its own. A new `key` starts it again from its initial entries. Without `getUserConfirmation`
 * a move that somebody wants confirmed passes.
 */
export const MemoryRouter = ({ children, ...options }: PropsWithChildren<MemoryRouterProps>) => {
  const [history] = useState(() => createHistory(options));
  return <Router history={history}>{children}</Router>;
};
