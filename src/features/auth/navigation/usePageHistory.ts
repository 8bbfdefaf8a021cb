import { useEffect, useRef } from 'react';
import { useHistory } from '@/services/router/router';

/**
 * The moves of a page that waits for something. Once the user has left it they do nothing: an outcome mustn't take
 * anybody away from another screen.
 */
export const usePageHistory = () => {
  const history = useHistory();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return {
    push: (path: string, state?: unknown): void => {
      if (isOpen.current) history.push(path, state);
    },
    replace: (path: string): void => {
      if (isOpen.current) history.replace(path);
    },
  };
};
