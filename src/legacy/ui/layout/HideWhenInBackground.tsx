import type { PropsWithChildren } from 'react';
import { useHistory, useLocation } from '@/services/router/router';

/** Screens of a stack stay mounted below the one on top; this hides what it holds while its screen is not the top one. */
export const HideWhenInBackground = ({ children }: PropsWithChildren) => {
  const history = useHistory();
  const { pathname } = useLocation();
  return history.location.pathname === pathname ? children : null;
};
