import { useEffect, useRef } from 'react';

/** An effect that leaves out the first rendering. What it returns is ignored. */
export const useUpdateEffect = (effect: () => unknown, dependencies: readonly unknown[] = []): void => {
  const isDrawn = useRef(false);
  useEffect(() => {
    if (isDrawn.current) effect();
  }, [effect, ...dependencies]);
  useEffect(() => {
    isDrawn.current = true;
    return () => {
      isDrawn.current = false;
    };
  }, []);
};
