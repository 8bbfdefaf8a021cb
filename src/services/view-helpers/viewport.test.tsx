/*
 * Checks the window and scroll hooks by what they return or draw, with made-up measurements
 * instead of a real layout. Size classes are read from a rendered hook while the window is
 * resized, the share of an element in view from text drawn inside a scroll view, and scrolling to
 * an element from the call that reaches the parent's mock.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { windowSizeFake } from '@/device/window-size/fake';
import { DimensionsProvider, useViewportDimensions } from './DimensionsProvider';
import type { Measurable } from './measureInWindow';
import { useIntersectionObserver } from './useIntersectionObserver';
import { useScrollToElement } from './useScrollToElement';
import { useViewportSize } from './useViewportSize';
import { useViewportIntersection, ViewportIntersectionProvider } from './ViewportIntersectionProvider';

/**
 * The view answers within the call itself, so a test can use the measure on its next line, and the
 * mock counts how often it was asked.
 */
const standingAt = (y: number, height: number) => ({
  current: {
    measureInWindow: jest.fn<void, Parameters<Measurable['measureInWindow']>>((tell) => tell(0, y, 360, height)),
  },
});

test('the size classes follow the window', async () => {
  const { result } = await renderHook(() => ({ ...useViewportSize(), width: useViewportDimensions().windowWidth }), {
    wrapper: DimensionsProvider,
  });
  const classesAt = async (width: number) => {
    await act(() => windowSizeFake.resize({ height: 700, width }));
    // Names keep the order of the hook's keys. The strict comparison leaves out the width, which
    // is a number.
    return Object.entries(result.current).flatMap(([name, is]) =>
      is === true ? [name.replace('viewportIs', '')] : [],
    );
  };
  expect(await classesAt(639)).toEqual(['Small', 'SmallOnly']);
  expect(await classesAt(640)).toEqual(['Medium', 'MediumOnly', 'Small']);
  expect(await classesAt(1024)).toEqual(['Large', 'Medium', 'Small']);
  expect(result.current.width).toBe(1024);
});

const Seen = ({ elementRef }: { elementRef: { current: Measurable } }) => {
  const { visibleHeight } = useViewportIntersection();
  const { intersectionRatio, visible } = useIntersectionObserver({ elementRef, visibilityThreshold: 0.5 });
  return <Text>{`${visibleHeight} ${intersectionRatio} ${visible}`}</Text>;
};

describe('inside a tracked scroll view', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const open = (elementRef: { current: Measurable }) =>
    render(
      <ViewportIntersectionProvider>
        <ScrollView testID="scroll">
          <Seen elementRef={elementRef} />
        </ScrollView>
      </ViewportIntersectionProvider>,
    );

  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('scroll'), {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize: { height: 2000, width: 360 } },
    });

  // The visible height is 740, so an element of 100 at 680 has 60 above the edge. The ratio
  // expected for it is 0.5, not 0.6, and meeting the threshold of 0.5 is enough to be visible. A
  // height of 0 must give 0, not the NaN of a division by zero.
  test.each([
    ['60 % uncovered', 680, 100, '740 0.5 true'],
    ['all of it', 100, 100, '740 1 true'],
    ['just below the edge', 740, 100, '740 0 false'],
    ['without a height', 100, 0, '740 0 false'],
  ])('%s', async (_name, y, height, seen) => {
    await open(standingAt(y, height));
    await scrollTo(1);
    expect(screen.getByText(seen)).toBeTruthy();
  });

  test('answers the first scroll event of each second, and measures the element once more at its end', async () => {
    const element = standingAt(0, 10);
    await open(element);
    expect(element.current.measureInWindow).toHaveBeenCalledTimes(1);
    // Mounting has measured once, and these scrolls within the same second leave the count at 1.
    // Its end makes it 2, a second without scrolling adds nothing, and the scroll to 40 is
    // answered at once.
    for (const y of [10, 20, 30]) await scrollTo(y);
    expect(element.current.measureInWindow).toHaveBeenCalledTimes(1);
    await act(() => jest.advanceTimersByTime(1000));
    expect(element.current.measureInWindow).toHaveBeenCalledTimes(2);
    await act(() => jest.advanceTimersByTime(1000));
    expect(element.current.measureInWindow).toHaveBeenCalledTimes(2);
    await scrollTo(40);
    expect(element.current.measureInWindow).toHaveBeenCalledTimes(3);
  });
});

test('scrolls to an element once it was measured', async () => {
  const scrollTo = jest.fn();
  const parent = { current: { ...standingAt(50, 600).current, scrollTo } };
  const element = standingAt(300, 20);
  const { result } = await renderHook(() => useScrollToElement({ element, parent, options: { offset: 10 } }));
  result.current.scrollToElement();
  expect(scrollTo).not.toHaveBeenCalled();
  result.current.updateMeasures();
  result.current.scrollToElement();
  // The element's 300 less the parent's 50 and the offset of 10 gives 240.
  expect(scrollTo).toHaveBeenCalledWith({ animated: true, y: 240 });
});
