import { useEffect } from 'react';
import { backButton } from '@/device/back-button';
import { useHistory } from './router';

/**
 * Binds the device's back key to the router around it; at its first entry the key is left to the next listener. Stands
 * before the screens, so that a router inside one of them is asked first.
 */
export const BackButton = () => {
  const history = useHistory();
  useEffect(
    () =>
      backButton.listen(() => {
        if (history.index === 0) return false;
        history.goBack();
        return true;
      }),
    [history],
  );
  return null;
};
