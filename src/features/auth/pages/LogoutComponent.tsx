/*
 * Shows the loader while useLogoutEffect does the work.
 */
import { PageLoader } from '../look/PageLoader';
import { useLogoutEffect } from './useLogoutEffect';

export const LogoutComponent = () => {
  useLogoutEffect();
  return <PageLoader />;
};
