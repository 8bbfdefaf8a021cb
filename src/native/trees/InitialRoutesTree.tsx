import { getPath } from '@/legacy/routes/getPath';
import { Redirect, Route } from '@/services/router/router';
import { GuestPage } from './interim/GuestPage';
import { ScreenStack } from './interim/ScreenStack';
import { MemberEntrance } from './MemberEntrance';

/** The guest's screens: for now one page and the way to log in. */
export const InitialRoutesTree = () => (
  <ScreenStack Root={GuestPage} root="/">
    <Route exact path={getPath('DASHBOARD')}>
      <MemberEntrance />
    </Route>
    <Route exact path={[getPath('PUBLIC.ONBOARDING.CROSSROAD'), getPath('PUBLIC.ONBOARDING.TUTORIAL.CUSTOMER')]}>
      <Redirect to="/" />
    </Route>
  </ScreenStack>
);
