import { type ReactNode, useEffect, useState } from 'react';
import { readTokens } from '@/services/session/tokenStore';

type Props = { children: ReactNode; fallback: ReactNode };

/**
 * Shows its children to everybody who has a login to end, also one that gives no token any more: that is just when other
 * packages send the user to the logout page.
 */
export const AssertLoginStored = ({ children, fallback }: Props) => {
  const [isStored, setIsStored] = useState<boolean>();
  useEffect(() => {
    readTokens().then(
      (tokens) => setIsStored(tokens !== undefined),
      () => setIsStored(true),
    );
  }, []);
  if (isStored === undefined) return null;
  return isStored ? children : fallback;
};
