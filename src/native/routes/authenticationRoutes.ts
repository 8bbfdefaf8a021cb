import { getPath } from '@/legacy/routes/getPath';
import { withNavigation } from '@/legacy/shell/withNavigation';
import { Authentication } from './Authentication';
import type { RouteEntry } from './RouteEntry';

/** These pages draw their own way back, and a title. */
const Page = withNavigation({ statusBarStyle: 'dark-content', topbar: false })(Authentication);
/** Pages that only pass by. */
const Passage = withNavigation({ statusBarStyle: 'dark-content', tabs: false, topbar: false })(Authentication);

const magicLink = getPath('AUTHENTICATION.MAGIC_LINK');
const forgotPassword = getPath('AUTHENTICATION.FORGOT_PASSWORD');

const routes: readonly RouteEntry[] = [
  { path: getPath('AUTHENTICATION.LOGIN'), exact: true, component: Page },
  { path: getPath('AUTHENTICATION.LOGOUT'), exact: true, component: Passage },
  { path: getPath('AUTHENTICATION.AUTOLOGIN'), exact: true, component: Passage },
  { path: getPath('AUTHENTICATION.AUTHORIZATION'), exact: true, component: Passage },
  {
    // One row keeps the package mounted between them, and with it the toast that says why the user was sent on.
    path: [
      magicLink,
      `${magicLink}/requested`,
      forgotPassword,
      `${forgotPassword}/requested`,
      getPath('AUTHENTICATION.RESET_PASSWORD'),
    ],
    exact: true,
    component: Page,
  },
];

/** The pages that every tree of screens has for logging in and out. */
export const authenticationRoutes = (): readonly RouteEntry[] => routes;
