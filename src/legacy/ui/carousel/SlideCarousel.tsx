import {
  Children,
  isValidElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { ScrollView } from '@/design/shared/ScrollView';
import { Column, Row } from '../layout/boxes';
import type { ColorName } from '../theme/colors';
import { Arrow } from './Arrow';
import { PageIndicator } from './PageIndicator';

type Props = {
  /** A slide may carry a `carouselItem`, which is handed back when it is shown. */
  children: ReactNode;
  /** The slide to show. Store here what `onSlideChangeEnd` tells. */
  currentSlideIndex?: number;
  disabled?: boolean;
  onDestroy?: () => void;
  onReady?: (carousel: { childrenLength: number }) => void;
  /** The user has moved to another slide. */
  onSlideChangeEnd?: (change: { carouselItem: unknown; currentSlideIndex: number }) => void;
  /** Pixels of a slide, where several stand side by side. */
  slideWidth?: number;
  /** Arrows stand at half the height, not near the top. */
  arrowsCentered?: boolean;
  showArrows?: boolean;
  showNextArrow?: boolean;
  showPrevArrow?: boolean;
  pageIndicatorColorName?: ColorName;
  showPageIndicator?: boolean;
};

/** How long the slides have to stand still until they count as at rest: browsers don't tell. */
const REST = 120;

const itemOf = (slide: ReactNode): unknown =>
  isValidElement<{ carouselItem?: unknown }>(slide) ? slide.props.carouselItem : undefined;

/** Slides to swipe through, or to step through with arrows, which go round from the last to the first. */
export function SlideCarousel({
  arrowsCentered = false,
  children,
  currentSlideIndex: wantedIndex = 0,
  disabled = false,
  onDestroy,
  onReady,
  onSlideChangeEnd,
  pageIndicatorColorName = 'lightBlue900',
  showArrows = false,
  showNextArrow = false,
  showPageIndicator = false,
  showPrevArrow = false,
  slideWidth = 0,
}: Props) {
  const slides = Children.toArray(children);
  const count = slides.length;
  // A screen may keep its place while the slides become fewer.
  const currentSlideIndex = Math.min(wantedIndex, count - 1);
  const scroll = useRef<ScrollViewInstance>(null);
  /** Where the slides rest. Whatever other place they come to, the user has brought them there. */
  const rest = useRef(0);
  const [ownWidth, setOwnWidth] = useState(0);
  const [shown, setShown] = useState(currentSlideIndex);
  const width = slideWidth || ownWidth;
  const isReady = ownWidth > 0;

  const scrollTo = (index: number, animated: boolean) => {
    const end = Math.max(0, count * width - ownWidth);
    rest.current = Math.min(index * width, end);
    scroll.current?.scrollTo({ animated, x: rest.current });
  };
  const show = (index: number) => {
    setShown(index);
    scrollTo(index, true);
  };
  const tell = (index: number) => onSlideChangeEnd?.({ carouselItem: itemOf(slides[index]), currentSlideIndex: index });

  const step = (by: 1 | -1) => {
    const index = (currentSlideIndex + by + count) % count;
    show(index);
    tell(index);
  };

  const settle = (offset: number) => {
    const index = Math.min(Math.round(offset / width), count - 1);
    const isAtSlide = Math.abs(offset - index * width) <= 1 || offset >= count * width - ownWidth - 1;
    // Between two slides a finger still holds them.
    if (!isAtSlide || Math.abs(offset - rest.current) <= 1) return;
    rest.current = offset;
    setShown(index);
    tell(index);
  };
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => settle(offset), REST);
  };

  const follow = useEffectEvent((index: number) => {
    if (index !== shown) show(index);
  });
  useEffect(() => follow(currentSlideIndex), [currentSlideIndex]);

  const jump = useEffectEvent(() => scrollTo(shown, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: slides that have moved are put back in view
  useLayoutEffect(() => jump(), [count, ownWidth, width]);

  const tellReady = useEffectEvent(() => onReady?.({ childrenLength: count }));
  useEffect(() => {
    if (isReady) tellReady();
  }, [isReady]);

  const leave = useEffectEvent(() => {
    clearTimeout(timer.current);
    onDestroy?.();
  });
  useEffect(() => () => leave(), []);

  const arrow = { centered: arrowsCentered, disabled };
  return (
    <Row>
      {isReady && (showArrows || showPrevArrow) && <Arrow {...arrow} onClick={() => step(-1)} towards="previous" />}
      <Column>
        <ScrollView
          ref={scroll}
          disableIntervalMomentum={!slideWidth}
          horizontal
          onLayout={({ nativeEvent: { layout } }) => {
            if (layout.width > 0) setOwnWidth(layout.width);
          }}
          // iPhones may leave out the last step of a scroll, and tell its end here.
          onMomentumScrollEnd={onScroll}
          onScroll={onScroll}
          pagingEnabled
          scrollEnabled={!disabled && count > 1}
          scrollEventThrottle={16}
          // Phones would turn pages as wide as the carousel, whatever the slides measure.
          snapToInterval={width}
        >
          {isReady &&
            slides.map((slide, index) => (
              <Column key={isValidElement(slide) ? slide.key : index} shrink={0} style={{ maxWidth: width, width }}>
                {slide}
              </Column>
            ))}
        </ScrollView>
        {isReady && showPageIndicator && count > 1 && (
          <PageIndicator colorName={pageIndicatorColorName} count={count} current={shown} />
        )}
      </Column>
      {isReady && (showArrows || showNextArrow) && <Arrow {...arrow} onClick={() => step(1)} towards="next" />}
    </Row>
  );
}
