import { type RefObject, useEffect, useMemo, useState } from 'react';
import { throttle } from '../primitives/throttle';
import { type Measurable, measureInWindow } from './measureInWindow';
import { useViewportIntersection } from './ViewportIntersectionProvider';

const PAUSE = 1000;

type Options = {
  elementRef: RefObject<Measurable | null>;
  /** The share of the element, from 0 to 1, that makes it visible. */
  visibilityThreshold: number;
};

/** How much of an element the scroll view around it has uncovered, in quarters. */
export const useIntersectionObserver = ({ elementRef, visibilityThreshold }: Options) => {
  const { distanceFromTop, scrollDistanceY, visibleHeight } = useViewportIntersection();
  const [{ height, y }, setFrame] = useState({ height: 0, y: 0 });
  const measure = useMemo(() => throttle(() => measureInWindow(elementRef.current, setFrame), PAUSE), [elementRef]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a scroll moves the element.
  useEffect(measure, [measure, scrollDistanceY]);

  const uncovered = Math.min(height, Math.max(0, distanceFromTop + visibleHeight - y));
  const intersectionRatio = height === 0 ? 0 : Math.floor((uncovered / height) * 4) / 4;
  return { intersectionRatio, visible: intersectionRatio >= visibilityThreshold };
};
