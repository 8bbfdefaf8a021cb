/*
 * Draws a route for guests and sends logged-in users to the dashboard, unless the query marks the
 * visit as part of the app's own flow.
 */
import type { ReactNode } from 'react';
import { Redirect, Route } from '@/services/router/router';
import { applicationContextCodec } from '@/services/session/OAuth2State';
import { useAuthQueryParam } from '../navigation/useAuthQueryParam';
import { dashboardPath } from '../paths';
import { AssertNotAuthenticated } from './AssertAuthenticated';

type Props = { children: ReactNode; exact?: boolean; path: string };

/** A page for guests. The app's own login flow may show it to anybody. */
export const GuestOnlyRoute = ({ children, exact, path }: Props) => {
  // With `?application_context=native` the guard is skipped altogether, so a logged-in user stays
  // on the login page.
  const isAppsOwn = useAuthQueryParam('application_context', applicationContextCodec) === 'native';
  // The guard sits inside `Route`, so its redirect comes into play only when the path matches.
  return (
    <Route exact={exact} path={path}>
      {isAppsOwn ? (
        children
      ) : (
        <AssertNotAuthenticated fallback={<Redirect to={dashboardPath} />}>{children}</AssertNotAuthenticated>
      )}
    </Route>
  );
};
