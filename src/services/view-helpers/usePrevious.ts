import { useEffect, useRef } from 'react';

/** The value at the previous rendering; none at the first. */
export const usePrevious = <Value>(value: Value): Value | undefined => {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};
