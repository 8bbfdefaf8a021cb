/*
 * Draws the bell tilted and the warning upright: each layer of the bell carries the same rotation,
 * while the triangle and its mark have none and come last, on top.
 */
import { illustration } from '../illustration';
import { arc, box, disc, polygon } from '../outlines';
import type { Layer } from '../Picture';
import { surroundings } from './details';

/**
 * Twelve degrees counter-clockwise about the middle of the surroundings.
 */
const tilt = 'rotate(-12 172 111)';
/**
 * Has no fill, so each shape that spreads it adds its own.
 */
const outline = { stroke: '#274A65', strokeLinejoin: 'round', strokeWidth: 2.6, transform: tilt } as const;

/**
 * An arc of 36 degrees: from 72 it runs to 108, centred on the right, and from 252 to 288, centred
 * on the left.
 */
const ringing = (radius: number, from: number): Layer => ({
  opacity: 0.461,
  stroke: '#274A65',
  strokeLinecap: 'round',
  strokeWidth: 2.6,
  transform: tilt,
  d: arc(172, 104, radius, from, from + 36),
});

/** A ringing bell with a warning. */
export const NotificationAlertIllustration = illustration({
  width: 343,
  height: 222,
  layers: [
    ...surroundings(172, 111, { rings: '98,84 244,150 122,172 214,32', signs: '112,46 252,100 92,136 216,178' }),
    ringing(48, 72),
    ringing(57, 72),
    ringing(48, 252),
    ringing(57, 252),
    { ...outline, fill: '#FFF', d: box(134, 134, 76, 11, 5.5) },
    { fill: '#274A65', transform: tilt, d: 'M160 146.4H184A12 12 0 0 1 160 146.4z' },
    { fill: '#DEEBF4', transform: tilt, d: 'M164 147.4H180A8 8 0 0 1 164 147.4z' },
    {
      ...outline,
      fill: '#FFF',
      d: 'M172 64.5A5 5 0 0 1 177 70.5A29 29 0 0 1 201 99V122Q201 129 206 134H138Q143 129 143 122V99A29 29 0 0 1 167 70.5A5 5 0 0 1 172 64.5z',
    },
    {
      fill: '#F95C28',
      d: polygon('204,50 228,92 180,92', 5),
    },
    { fill: '#FFF', d: box(202.2, 65, 3.6, 13, 1.8) + disc(204, 83.6, 2.2) },
  ],
});
