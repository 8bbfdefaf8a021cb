/*
 * Gives the merchant a router of its own that starts at the inbox, and holds the screens back
 * until `MerchantGrantedFlows` has reported. The outer router says which root is shown, and
 * `ScreenStack` keeps a second history inside it.
 */
import { useState } from 'react';
import { getPath } from '@/legacy/routes/getPath';
import { MemoryRouter, Route, useLocation } from '@/services/router/router';
import { GuestEntrance } from './GuestEntrance';
import { MemberPage } from './interim/MemberPage';
import { ScreenStack } from './interim/ScreenStack';
import { MerchantGrantedFlows } from './MerchantGrantedFlows';
import { NavigationGuardian } from './NavigationGuardian';
import { clearMerchantRedirectPath, merchantRedirectPathSelector } from './redirectPaths';

/**
 * Made once, outside the component, because `PendingPaths` has it among its effect's dependencies.
 */
const pendingPath = { clear: clearMerchantRedirectPath, select: merchantRedirectPathSelector() };

/** The merchant's screens: for now one page and the way to log out. Like a tab, it has a stack of its own. */
const MerchantScreens = () => {
  const { pathname } = useLocation();
  // A new outer path changes the key, which discards the stack with its history and starts another
  // at that root.
  return (
    <ScreenStack key={pathname} pendingPath={pendingPath} Root={MemberPage} root={pathname}>
      <Route exact path={getPath('PUBLIC.ONBOARDING.CROSSROAD')}>
        <GuestEntrance />
      </Route>
    </ScreenStack>
  );
};

export const MerchantRoutesTree = () => {
  // Goes from false to true and stays there, so later reports don't take the screens away.
  const [isInsolvencyChecked, setIsInsolvencyChecked] = useState(false);
  return (
    <MemoryRouter initialEntries={[getPath('DASHBOARD.MERCHANT.INBOX')]}>
      <NavigationGuardian />
      <MerchantGrantedFlows handleInsolvency={() => setIsInsolvencyChecked(true)} />
      {isInsolvencyChecked && <MerchantScreens />}
    </MemoryRouter>
  );
};
