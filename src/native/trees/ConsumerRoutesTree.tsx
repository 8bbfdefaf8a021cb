/*
 * Shows the customer's stack and hands it the redirect path kept for consumers, which afterLogin
 * may have set. Reaching the crossroad path mounts GuestEntrance, which turns onboarding back on.
 */
import { getPath } from '@/legacy/routes/getPath';
import { Route } from '@/services/router/router';
import { GuestEntrance } from './GuestEntrance';
import { MemberPage } from './interim/MemberPage';
import { ScreenStack } from './interim/ScreenStack';
import { clearConsumerRedirectPath, consumerRedirectPathSelector } from './redirectPaths';

const pendingPath = { clear: clearConsumerRedirectPath, select: consumerRedirectPathSelector() };

/** The customer's screens: for now one page and the way to log out. */
export const ConsumerRoutesTree = () => (
  <ScreenStack pendingPath={pendingPath} Root={MemberPage} root="/">
    <Route exact path={getPath('PUBLIC.ONBOARDING.CROSSROAD')}>
      <GuestEntrance />
    </Route>
  </ScreenStack>
);
