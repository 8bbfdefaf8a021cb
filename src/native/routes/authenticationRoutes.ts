import { getPath } from '@/legacy/routes/getPath';
import { withNavigation } from '@/legacy/shell/withNavigation';
import { Authentication } from './Authentication';
import type { RouteEntry } from './RouteEntry';

const Login = withNavigation({ statusBarStyle: 'dark-content', topbar: false })(Authentication);
/** Pages that only pass by. */
const Passage = withNavigation({ statusBarStyle: 'dark-content', tabs: false, topbar: false })(Authentication);
const Page = withNavigation({ statusBarStyle: 'dark-content' })(Authentication);

const routes: readonly RouteEntry[] = [
  { path: getPath('AUTHENTICATION.LOGIN'), exact: true, component: Login },
  { path: getPath('AUTHENTICATION.LOGOUT'), exact: true, component: Passage },
  { path: getPath('AUTHENTICATION.AUTOLOGIN'), exact: true, component: Passage },
  { path: getPath('AUTHENTICATION.AUTHORIZATION'), exact: true, component: Passage },
  { path: getPath('AUTHENTICATION.MAGIC_LINK'), exact: true, component: Page },
  { path: getPath('AUTHENTICATION.FORGOT_PASSWORD'), exact: true, component: Page },
  { path: getPath('AUTHENTICATION.RESET_PASSWORD'), exact: true, component: Page },
  { path: `${getPath('AUTHENTICATION.FORGOT_PASSWORD')}/requested`, exact: true, component: Page },
  { path: `${getPath('AUTHENTICATION.MAGIC_LINK')}/requested`, exact: true, component: Page },
];

/** The pages that every tree of screens has for logging in and out. */
export const authenticationRoutes = (): readonly RouteEntry[] => routes;
