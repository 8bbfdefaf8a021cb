/*
 * Checks the arithmetic that places a popover or a select's menu beside its trigger, using literal
 * frames and window sizes with nothing drawn.
 */
import { placePopover } from './BottomSheetPopover';
import { placeMenu } from './Select';

const frame = (x: number, y: number) => ({ x, y, width: 100, height: 40 });

// The gap is 4: below, 50 + 40 + 4 = 94; above, 700 - 200 - 4 = 496. At the right edge the right
// sides align: 1050 + 100 - 320 = 830.
test.each([
  ['there is room', frame(50, 50), { left: 50, top: 94 }],
  ['the window ends at the right', frame(1050, 50), { left: 830, top: 94 }],
  ['the window ends below', frame(50, 700), { left: 50, top: 496 }],
  ['it ends at both', frame(1050, 700), { left: 830, top: 496 }],
])('where the popover stands when %s', (_name, trigger, place) => {
  expect(placePopover(trigger, { width: 320, height: 200 }, { width: 1200, height: 800 })).toEqual(place);
});

test('a popover that fits nowhere stands in the corner', () => {
  expect(placePopover(frame(50, 50), { width: 320, height: 900 }, { width: 1200, height: 800 })).toEqual({
    left: 0,
    top: 0,
  });
});

// Here the gap is 8, and 8 more stay free at the window's end: 800 - 50 - 8 - 148 = 594 below, 700
// - 8 - 24 - 8 = 660 above.
test.each([
  ['below', 100, 800, { top: 148 }, 594],
  ['below, where it scrolls', 500, 800, { top: 548 }, 194],
  ['above near the lower edge', 700, 800, { bottom: 108 }, 660],
  ['where there is more room when there is enough nowhere', 20, 220, { top: 68 }, 94],
])('the menu of a select opens %s', (_name, y, windowHeight, place, maxHeight) => {
  expect(placeMenu(frame(16, y), windowHeight, { top: 24, bottom: 50 }, 293)).toEqual({
    maxHeight,
    place: { left: 16, width: 100, ...place },
  });
});
