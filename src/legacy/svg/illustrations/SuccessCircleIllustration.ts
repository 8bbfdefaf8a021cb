/*
 * Draws the badge first and the scattered details after it. The rim is two arcs with gaps of 18
 * degrees, from 288 to 306 and from 320 to 338.
 */
import { illustration } from '../illustration';
import { arc, bend, disc } from '../outlines';
import { rings, signs } from './details';

/**
 * Shared by the rim, the disc and the details around them.
 */
const green = '#48CC54';

/** A check mark on a green disc. */
export const SuccessCircleIllustration = illustration({
  width: 260,
  height: 90,
  layers: [
    {
      stroke: green,
      strokeLinecap: 'round',
      strokeWidth: 1.6,
      d: arc(130, 45, 43, -22, 288) + arc(130, 45, 43, 306, 320),
    },
    { fill: green, d: disc(130, 45, 37.2) },
    { fill: '#FFF', d: bend([112.5, 46], [125, 58], [148, 33], 5.4) },
    ...rings('62,26 204,66 226,22', green, 0.4),
    ...signs('38,58 72,70 194,18', green),
  ],
});
