/*
 * Shows the loader while useAuthorizationCallback does the work.
 */
import { PageLoader } from '../look/PageLoader';
import { useAuthorizationCallback } from './useAuthorizationCallback';

/** Every login ends here. */
export const AuthorizationComponent = () => {
  useAuthorizationCallback();
  return <PageLoader />;
};
