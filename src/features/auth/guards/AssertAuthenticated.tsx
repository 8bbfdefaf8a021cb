import type { ReactNode } from 'react';
import { ApiTokenProvider } from '../session/ApiTokenProvider';
import { useIsUserLoggedIn } from './useIsUserLoggedIn';

type GuardProps = { children?: ReactNode; fallback?: ReactNode };

/** Shows its children to logged-in users, with their access token at hand, and `fallback` to everybody else. */
export const AssertAuthenticated = ({ children, fallback = null }: GuardProps) => {
  const isLoggedIn = useIsUserLoggedIn();
  if (isLoggedIn === null) return null;
  return isLoggedIn ? <ApiTokenProvider fallback={fallback}>{children}</ApiTokenProvider> : fallback;
};

/** Shows its children to guests, and `fallback` to logged-in users. */
export const AssertNotAuthenticated = ({ children, fallback = null }: GuardProps) => (
  <AssertAuthenticated fallback={children}>{fallback}</AssertAuthenticated>
);
