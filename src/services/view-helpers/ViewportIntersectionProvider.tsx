import {
  Children,
  cloneElement,
  createContext,
  createRef,
  type ReactElement,
  type RefObject,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { useViewportDimensions } from './DimensionsProvider';
import { type Measurable, measureInWindow } from './measureInWindow';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type ContainerRef = RefObject<Measurable | null>;

const unmeasured = { distanceFromTop: 0, height: 0, scrollDistanceY: 0 };

const ViewportIntersectionContext = createContext({
  ...unmeasured,
  containerRef: createRef() as ContainerRef,
  visibleHeight: 0,
});

/** Between two events that the screen answers; it must not be drawn for each frame of a scroll. */
const PAUSE = 1000;

type TrackedProps = ScrollViewProps & { ref?: ContainerRef };

/** Tracks which part of a scroll view is seen. The view's own handlers of scroll events are replaced. */
export const ViewportIntersectionProvider = ({ children }: { children: ReactElement<TrackedProps> }) => {
  const { windowHeight } = useViewportDimensions();
  const containerRef: ContainerRef = useRef(null);
  const [container, setContainer] = useState(unmeasured);
  const lastAnswer = useRef(Number.NEGATIVE_INFINITY);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another window is another place for the view.
  useEffect(() => {
    lastAnswer.current = Number.NEGATIVE_INFINITY;
    measureInWindow(containerRef.current, ({ height, y }) =>
      setContainer((before) => ({ ...before, distanceFromTop: y, height })),
    );
  }, [windowHeight]);

  const onScroll = ({ nativeEvent: { contentOffset, contentSize } }: ScrollEvent) => {
    const now = performance.now();
    if (now - lastAnswer.current < PAUSE) return;
    lastAnswer.current = now;
    setContainer((before) => ({ ...before, height: contentSize.height, scrollDistanceY: contentOffset.y }));
  };

  const { distanceFromTop, height } = container;
  const visibleHeight = Math.max(0, Math.min(height, windowHeight - distanceFromTop));
  return (
    <ViewportIntersectionContext value={{ ...container, containerRef, visibleHeight }}>
      {cloneElement(Children.only(children), {
        onMomentumScrollEnd: onScroll,
        onScroll,
        ref: containerRef,
        scrollEventThrottle: 16,
      })}
    </ViewportIntersectionContext>
  );
};

export const useViewportIntersection = () => useContext(ViewportIntersectionContext);
