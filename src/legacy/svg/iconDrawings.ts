/*
 * Holds the shape of each icon as plain data, with no component in sight. An entry is either one
 * string of path data or an object whose `layers` function takes the icon's colour and returns its
 * layers from back to front. In icons.tsx a string becomes a single even-odd layer, so an outline
 * inside another one is a hole, and a drawing without a `viewBox` gets 24 by 24.
 */
import type { IconDrawing } from './createIcon';
import { bend, box, cross, disc, polygon, star } from './outlines';

/**
 * The bar ends 11 scaled units below `top` and the dot starts at 14.4 - 1.7 = 12.7, so they never
 * overlap; under the even-odd rule an overlap would turn into a hole.
 */
const exclamation = (x: number, top: number, scale = 1) =>
  box(x - 1.5 * scale, top, 3 * scale, 11 * scale, 1.4 * scale) + disc(x, top + 14.4 * scale, 1.7 * scale);

/** The mark is cut out of the disc and shows the white one below, whatever lies behind the icon. */
const badge = (mark: string): IconDrawing => ({
  // The white disc is one unit smaller than the coloured one, so no white edge shows around it. A
  // mark has to stay within 8 units of the middle, or the background would show through its ends.
  layers: (ink) => [
    { fill: 'white', d: disc(12, 12, 8) },
    { fill: ink, fillRule: 'evenodd', d: disc(12, 12, 9) + mark },
  ],
});

/**
 * A star reaches further up than down from its middle. With radius 11.4 its tips stand at 1.5 and
 * about 22.1, which centres it roughly in 24. `halfStar` has this number worked in: 12.9 - 7.9 = 5
 * is its first y, so change both together.
 */
const starMiddle = 12.9;
/** The right half of the empty star's inside. */
const halfStar = 'M12 5L14.09 10.02L19.51 10.46L15.38 14L16.64 19.29L12 16.46z';

/**
 * `as const satisfies` checks each entry and still keeps the exact keys, from which the icon
 * modules take their type of valid names.
 */
export const iconDrawings = {
  SpinnerIcon: {
    viewBox: '0 0 36 36',
    // Three quarters of a circle, counter-clockwise from the right to the bottom. The stroke
    // reaches 18 + 16 + 1.5 = 35.5, just inside the 36 units.
    layers: (ink) => [{ stroke: ink, strokeLinecap: 'round', strokeWidth: 3, d: 'M34 18A16 16 0 1 0 18 34' }],
  },
  AngleIcon: bend([4.5, 8.5], [12, 16], [19.5, 8.5], 2.4),
  CloseIcon: cross(12, 12, 10, 2.4),
  ExclamationMarkIcon: exclamation(12, 4),
  InfoIcon: disc(12, 5.7, 1.8) + box(10.5, 9.4, 3, 10.8, 1.2),
  CheckIcon: bend([3.4, 12.4], [9.4, 18.2], [20.6, 6.4], 2.6),
  CheckboxIcon: {
    viewBox: '0 0 15 14',
    // Both strokes end at 5.9 11, where their round caps overlap and form a rounded corner.
    layers: (ink) => [
      { stroke: ink, strokeLinecap: 'round', strokeWidth: 3, d: 'M2.5 7.6L5.9 11' },
      { stroke: ink, strokeLinecap: 'round', strokeWidth: 3, d: 'M5.9 11L12.5 3' },
    ],
  },
  ExclamationMarkTriangleFilledIcon: polygon('12,0.6 24,22 0,22', 2.6) + exclamation(12, 7.6, 0.68),
  ClockIcon: `${disc(12, 12, 10) + disc(12, 12, 8.2)}M11.1 6.4h1.8v4.7h4.1v1.8h-5.9z`,
  XCircleFilledIcon: {
    // The cross is painted on top, not cut out, so it stays white on any background.
    layers: (ink) => [
      { fill: ink, d: disc(12, 12, 12) },
      { stroke: '#FFF', strokeLinecap: 'round', strokeWidth: 1.667, d: 'M8 8L16 16M16 8L8 16' },
    ],
  },
  AttachmentIcon:
    'M17.6 6.2v10.6a5.6 5.6 0 0 1-11.2 0V5.6a3.9 3.9 0 0 1 7.8 0v10.2a2.2 2.2 0 0 1-4.4 0V6.2h1.7v9.6a.5 .5 0 0 0 1 0V5.6a2.2 2.2 0 0 0-4.4 0v11.2a3.9 3.9 0 0 0 7.8 0V6.2z',
  CloseCircleFilledIcon: badge(cross(12, 12, 5, 1.8)),
  LockFilledIcon:
    'M7 10V7.4a5 5 0 0 1 10 0V10h-2V7.4a3 3 0 0 0-6 0V10z' +
    box(4.5, 10, 15, 11.5, 1.8) +
    'M12 12.9a1.7 1.7 0 0 1 .9 3.1v2.4h-1.8V16a1.7 1.7 0 0 1 .9-3.1z',
  CheckCircleFilledNotSpacedIcon: badge(bend([7.6, 12.2], [10.8, 15.2], [16.4, 9], 1.8)),
  StarEmptyIcon: star(12, starMiddle, 11.4, 0.4) + star(12, starMiddle, 7.9),
  StarFullIcon: star(12, starMiddle, 11.4, 0.4),
  StarHalfIcon: star(12, starMiddle, 11.4, 0.4) + halfStar,
  FacebookFilledIcon: `${box(0, 0, 24, 24)}M16.6 24v-9.3h3.1l.5-3.6h-3.6V8.8q0-1.8 1.9-1.8h1.9V3.8q-1.2-.2-2.7-.2q-4.7 0-4.7 4.8v2.7H9.8v3.6H13V24z`,
  LinkedinFilledIcon: `${box(0, 0, 24, 24, 2) + box(4.4, 9.2, 3.2, 10.4) + disc(6, 5.9, 1.9)}M9.9 9.2h3.1v1.5q1-1.8 3.2-1.8q3.6 0 3.6 4.6v6.1h-3.2v-5.6q0-2.4-1.7-2.4q-1.8 0-1.8 2.5v5.5H9.9z`,
  WhatsappFilledIcon: {
    // The first three shapes share the middle 12.1 11.9 and shrink from radius 11.9 to 11.4 to
    // 9.5, which leaves a thin grey rim and a white ring. Only the third takes the icon's colour.
    layers: (ink) => [
      { fill: '#cfd8dc', d: 'M12.1 0A11.9 11.9 0 1 1 6.4 22.3L0 24l1.8-6.2A11.9 11.9 0 0 1 12.1 0z' },
      { fill: '#fff', d: 'M12.1 .5A11.4 11.4 0 1 1 6.5 21.8L.7 23.3l1.6-5.6A11.4 11.4 0 0 1 12.1 .5z' },
      { fill: ink, d: 'M12.1 2.4A9.5 9.5 0 1 1 7 19.9L3.4 20.7l1-3.5A9.5 9.5 0 0 1 12.1 2.4z' },
      {
        fill: '#fff',
        d: 'M15.8 16.4Q14.4 16.4 12.9 15.7Q11.5 15 10.2 13.8Q9 12.5 8.3 11.1Q7.6 9.6 7.6 8.2Q7.6 7.7 8.1 7.6H9.9Q10.3 7.6 10.5 8.1L10.8 9.6Q10.9 10 10.6 10.3L9.4 11.4Q9.9 12.1 10.8 13.2Q11.8 14.1 12.6 14.6L13.8 13.4Q14.1 13.1 14.5 13.2L15.9 13.5Q16.4 13.7 16.4 14.1V15.8Q16.3 16.4 15.8 16.4z',
      },
    ],
  },
  SuggestionIcon: {
    viewBox: '0 0 30 30',
    // The bubble and the lamp are hollow through the even-odd rule. The slanted and level rays
    // mirror each other about x = 15, as 9.1 and 20.9 do.
    layers: (ink) => [
      {
        fill: ink,
        fillRule: 'evenodd',
        d: 'M15 0A15 13 0 0 1 15 26Q12.6 26 10.4 25.5L3 30L4.4 22.3A15 13 0 0 1 15 0zM15 1.6A13.4 11.4 0 0 0 6 21.5L5.2 26.8L10.1 23.8A13.4 11.4 0 1 0 15 1.6z',
      },
      {
        fill: ink,
        fillRule: 'evenodd',
        d: `M15 8.4A4.4 4.4 0 0 1 17.2 16.6V18H12.8V16.6A4.4 4.4 0 0 1 15 8.4z${box(12.8, 18.8, 4.4, 1)}M13.6 20.6H16.4L15.8 21.6H14.2z`,
      },
      { stroke: ink, strokeLinecap: 'round', d: 'M15 4.4V6.4' },
      { stroke: ink, strokeLinecap: 'round', d: 'M9.1 6.9L10.5 8.3' },
      { stroke: ink, strokeLinecap: 'round', d: 'M20.9 6.9L19.5 8.3' },
      { stroke: ink, strokeLinecap: 'round', d: 'M6.6 12.8H8.6' },
      { stroke: ink, strokeLinecap: 'round', d: 'M23.4 12.8H21.4' },
    ],
  },
  RefundIcon: {
    viewBox: '0 0 34 32',
    // The stroke of 0.5 in the same colour makes the hand's shapes 0.25 thicker on each side. The
    // coin's two discs leave a ring 1.3 wide.
    layers: (ink) => [
      { fill: ink, stroke: ink, strokeWidth: 0.5, d: box(1, 18, 4.5, 13, 0.8) },
      {
        fill: ink,
        stroke: ink,
        strokeWidth: 0.5,
        d: 'M7.2 19.8Q11.4 17.4 15.4 20H20.6Q22.6 20 22.6 21.8Q22.6 23.6 20.6 23.6H15V24.6H7.2z',
      },
      {
        fill: ink,
        stroke: ink,
        strokeWidth: 0.5,
        d: 'M7.2 26H21.6Q23.2 26 24.4 25L30.2 20.2Q31.6 19.2 32.6 20.2Q33.6 21.4 32.4 22.7L25.6 29Q24 30.4 21.8 30.4H7.2z',
      },
      { fill: ink, fillRule: 'evenodd', d: disc(20, 8.5, 7.5) + disc(20, 8.5, 6.2) },
      { fill: ink, d: 'M22.3 6.2A3.3 3.3 0 1 0 22.3 10.8L21.4 9.9A2 2 0 1 1 21.4 7.1z' },
    ],
  },
} as const satisfies Record<string, IconDrawing>;
