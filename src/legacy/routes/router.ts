/** Where the older screens take their routing from. */
export { BackButton } from '@/services/router/BackButton';
export { Link as NavLink } from '@/services/router/Link';
export {
  MemoryRouter,
  MemoryRouter as Router,
  matchPath,
  Redirect,
  Route,
  Switch,
  withRouter,
} from '@/services/router/router';

/** For routers whose screens may not be left while something holds them back: refuses every move. */
export const getUserConfirmation = (_message: string, callback: (confirmed: boolean) => void): void => callback(false);
