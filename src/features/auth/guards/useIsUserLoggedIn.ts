import { useEffect, useState } from 'react';
import { isUserLoggedIn } from '../session/isUserLoggedIn';

/** Null until it is known. Read once: a login or a logout is seen by the next screen. */
export const useIsUserLoggedIn = (): boolean | null => {
  const [isLoggedIn, setIsLoggedIn] = useState<boolean | null>(null);
  useEffect(() => {
    // What can't be read counts as missing: the screen would stay empty for good.
    isUserLoggedIn()
      .catch(() => false)
      .then(setIsLoggedIn);
  }, []);
  return isLoggedIn;
};
