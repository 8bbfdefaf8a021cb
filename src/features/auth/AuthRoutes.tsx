/*
 * Picks the page for the present path: two feature flags settle the look, then `Switch` draws the
 * first route that matches. Authorization and autologin have no guard here, logout needs a stored
 * login, and the other pages go through `GuestOnlyRoute`. Pages from `lazyPages` show `PageLoader`
 * while their code loads; both login pages are imported directly and need no such wait.
 */
import { Suspense } from 'react';
import { Redirect, Route, Switch } from '@/services/router/router';
import { AssertLoginStored } from './guards/AssertLoginStored';
import { GuestOnlyRoute } from './guards/GuestOnlyRoute';
import { PageLoader } from './look/PageLoader';
import { ForgotPasswordSheetStub } from './pages/classic/ForgotPasswordSheetStub';
import { LoginComponent as ClassicLogin } from './pages/classic/LoginComponent';
import { LogoutComponent } from './pages/LogoutComponent';
import { lazyPages } from './pages/lazyPages';
import { LoginComponent as RebrandedLogin } from './pages/rebranded/LoginComponent';
import { crossroadPath, paths } from './paths';
import { useAuthFeatureFlag } from './providers/experiments';

/** The page of the present location, in the look that the user was given. */
export const AuthRoutes = () => {
  const isRebranded = useAuthFeatureFlag('beta-s-login-rebranding');
  const isMarketplaceRebranded = useAuthFeatureFlag('marketplace-rebranding-auth-pages');
  // Serves as the key into the `lazyPages` entries that come in two looks; `authorization` and
  // `autologin` have just one and are drawn without it.
  const look = isRebranded ? 'rebranded' : 'classic';
  const Login = isRebranded ? RebrandedLogin : ClassicLogin;
  // The stub is drawn only with the marketplace flag on and the login flag off. With both on,
  // `look` is 'rebranded' and the lazy page of that look wins.
  const ForgotPassword =
    isMarketplaceRebranded && !isRebranded ? ForgotPasswordSheetStub : lazyPages.forgotPassword[look];
  // Used only while the marketplace flag is off: with it on, the route for this page is left out
  // of the `Switch`.
  const ForgotPasswordRequested = lazyPages.forgotPasswordRequested[look];
  const MagicLink = lazyPages.magicLink[look];
  const MagicLinkRequested = lazyPages.magicLinkRequested[look];
  const ResetPassword = lazyPages.resetPassword[look];
  // Each route has a key, so that its guard looks anew at who is logged in.
  return (
    <Suspense fallback={<PageLoader />}>
      <Switch>
        <Route key="authorization" exact path={paths.authorization}>
          <lazyPages.authorization />
        </Route>
        <Route key="autologin" exact path={paths.autologin}>
          <lazyPages.autologin />
        </Route>
        <Route key="logout" exact path={paths.logout}>
          <AssertLoginStored fallback={<Redirect to={crossroadPath} />}>
            <LogoutComponent />
          </AssertLoginStored>
        </Route>
        <GuestOnlyRoute key="login" exact path={paths.login}>
          <Login />
        </GuestOnlyRoute>
        <GuestOnlyRoute key="forgotPassword" exact path={paths.forgotPassword}>
          <ForgotPassword />
        </GuestOnlyRoute>
        {!isMarketplaceRebranded && (
          <GuestOnlyRoute key="forgotPasswordRequested" exact path={paths.forgotPasswordRequested}>
            <ForgotPasswordRequested />
          </GuestOnlyRoute>
        )}
        <GuestOnlyRoute key="magicLink" exact path={paths.magicLink}>
          <MagicLink />
        </GuestOnlyRoute>
        <GuestOnlyRoute key="magicLinkRequested" exact path={paths.magicLinkRequested}>
          <MagicLinkRequested />
        </GuestOnlyRoute>
        <GuestOnlyRoute key="resetPassword" exact path={paths.resetPassword}>
          <ResetPassword />
        </GuestOnlyRoute>
      </Switch>
    </Suspense>
  );
};
