import { type Ref, type RefCallback, useMemo } from 'react';

type Refs<Value> = ReadonlyArray<Ref<Value> | undefined>;

/** One reference for several; missing ones are left out. */
export const composeRefs =
  <Value>(...refs: Refs<Value>): RefCallback<Value> =>
  (value) => {
    for (const ref of refs) {
      if (typeof ref === 'function') ref(value);
      else if (ref) ref.current = value;
    }
  };

/** A new reference function makes React let go of the old one, so it stays while its references do. */
export const useComposedRefs = <Value>(...refs: Refs<Value>): RefCallback<Value> =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is as long at each rendering.
  useMemo(() => composeRefs(...refs), refs);
