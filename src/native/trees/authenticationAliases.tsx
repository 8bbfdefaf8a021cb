import { getPath } from '@/legacy/routes/getPath';
import { Redirect, Route } from '@/services/router/router';

const olderPaths = [getPath('PUBLIC.LOGIN'), getPath('PUBLIC.FORGOT_PASSWORD'), getPath('PUBLIC.RESET_PASSWORD')];

/** Older screens and links name the pages for logging in without their prefix. Stands in each tree's route switch. */
export const authenticationAliases = (
  <Route
    exact
    path={olderPaths}
    render={({ location }) => (
      <Redirect to={{ ...location, pathname: `${getPath('AUTHENTICATION')}${location.pathname}` }} />
    )}
  />
);
