/*
 * Checks when the carousel reports a change of slide: after an arrow or a finished swipe, but not
 * after a scroll of its own. `open` draws it within a screen that stores the reported index, and
 * returns the means to lay it out, scroll, press and change the index from outside. Reports gather
 * in `told` as pairs of index and item.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { Body } from '../typography/texts';
import { SlideCarousel } from './SlideCarousel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Slide = ({ carouselItem }: { carouselItem: string }) => <Body>{carouselItem}</Body>;

/** A carousel 300 wide whose screen stores what it is told. */
const open = async ({
  items = ['a', 'b', 'c'],
  ...props
}: Partial<ComponentProps<typeof SlideCarousel>> & { items?: string[] } = {}) => {
  const told: unknown[] = [];
  const store = createStore({ appName: 'Test' });
  // Replaced on each render by the screen's setter; tests call it through a wrapper that looks it
  // up at that moment.
  let go: (index: number) => void = () => {};
  const Screen = () => {
    const [index, setIndex] = useState(props.currentSlideIndex ?? 0);
    go = setIndex;
    return (
      <StoreProvider store={store}>
        <SlideCarousel
          showArrows
          {...props}
          currentSlideIndex={index}
          onSlideChangeEnd={({ carouselItem, currentSlideIndex }) => {
            told.push([currentSlideIndex, carouselItem]);
            setIndex(currentSlideIndex);
          }}
        >
          {items.map((item) => (
            <Slide key={item} carouselItem={item} />
          ))}
        </SlideCarousel>
      </StoreProvider>
    );
  };
  const { container } = await render(<Screen />);
  const getScroll = () => {
    const [scroll] = container.queryAll(({ type }) => String(type).includes('ScrollView'));
    if (!scroll) throw new Error('There is nothing to scroll');
    return scroll;
  };
  const layOut = (width: number) =>
    fireEvent(getScroll(), 'layout', { nativeEvent: { layout: { height: 100, width } } });
  // Nothing is measured in a test, and the carousel draws neither slides nor arrows before it has
  // a width.
  await layOut(300);
  const scrollTo = async (x: number) => {
    await fireEvent.scroll(getScroll(), { nativeEvent: { contentOffset: { x, y: 0 } } });
    // Longer than the 120 ms without scroll events after which the slides count as at rest.
    await act(() => jest.advanceTimersByTime(200));
  };
  // The presses wait on timers too, so they have to move the fake clock themselves.
  const press = (name: string) =>
    userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByRole('button', { name }));
  return { go: (index: number) => act(() => go(index)), layOut, press, scrollTo, told };
};

// With three slides the index goes from 1 to 2, then (2 + 1 + 3) % 3 = 0, then (0 - 1 + 3) % 3 =
// 2.
test('arrows go round', async () => {
  const { press, told } = await open({ currentSlideIndex: 1 });
  await press('Successivo');
  await press('Successivo');
  await press('Precedente');
  expect(told).toEqual([
    [2, 'c'],
    [0, 'a'],
    [2, 'c'],
  ]);
});

// Index 9 of three slides is cut to 2, so one step back is 1.
test('a screen that kept its place while slides went is at the last one', async () => {
  const { press, told } = await open({ currentSlideIndex: 9 });
  await press('Precedente');
  expect(told).toEqual([[1, 'b']]);
});

// At 140 the slides are between two places, and 300 is where slide 1 already rests, so neither is
// told. 0.4 is within the pixel of tolerance around slide 0.
test('a swipe is told once it has come to rest at another slide', async () => {
  const { scrollTo, told } = await open({ currentSlideIndex: 1 });
  await scrollTo(140);
  await scrollTo(300);
  expect(told).toEqual([]);
  await scrollTo(0.4);
  await scrollTo(600);
  expect(told).toEqual([
    [0, 'a'],
    [2, 'c'],
  ]);
});

// Going to 2 sets the resting place to 600, so arriving there is no news. The arrow tells its step
// at once, and the scroll to 300 that follows adds no second report.
test('what the carousel scrolls itself is no swipe', async () => {
  const { go, press, scrollTo, told } = await open();
  await go(2);
  await scrollTo(600);
  expect(told).toEqual([]);
  await press('Precedente');
  await scrollTo(300);
  expect(told).toEqual([[1, 'b']]);
});

// Five slides of 80 take 400 pixels, of which 300 are in view, so the row ends at 100. Slide 4
// would start at 320 but rests at that end, and a scroll to 100 is no swipe.
test('slides side by side stop at the end of the row', async () => {
  const { go, scrollTo, told } = await open({ items: ['a', 'b', 'c', 'd', 'e'], slideWidth: 80 });
  await go(4);
  await scrollTo(100);
  expect(told).toEqual([]);
  await scrollTo(80);
  expect(told).toEqual([[1, 'b']]);
});

test('it is ready once, and tells when it goes', async () => {
  const onReady = jest.fn();
  const onDestroy = jest.fn();
  const { layOut } = await open({ onDestroy, onReady });
  // A second width lays the slides out anew but must not report readiness again.
  await layOut(600);
  expect(onReady.mock.calls).toEqual([[{ childrenLength: 3 }]]);
  expect(onDestroy).not.toHaveBeenCalled();
  await screen.unmount();
  expect(onDestroy).toHaveBeenCalledTimes(1);
});

test('a disabled carousel stands still', async () => {
  const { press, told } = await open({ disabled: true });
  await press('Successivo');
  expect(told).toEqual([]);
});
