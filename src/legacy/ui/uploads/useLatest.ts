import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Holds what a component was given last, for work that goes on while its screen changes. */
export const useLatest = <Value>(value: Value): RefObject<Value> => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};
