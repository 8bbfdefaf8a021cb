/*
 * Draws a magnifying glass: a ring, cut by `evenodd` from discs of radius 7 and 6, a glint and a
 * handle.
 */
import { createIcon } from '../../../svg/createIcon';
import { disc, polygon } from '../../../svg/outlines';

export const MagnifierIcon = createIcon('MagnifierIcon', {
  layers: (fill) => [
    { d: disc(10, 10, 7) + disc(10, 10, 6), fill, fillRule: 'evenodd' },
    { d: 'M5.5 10A4.5 4.5 0 0 1 10 5.5v1A3.5 3.5 0 0 0 6.5 10z', fill },
    { d: polygon('15.3,13.9 21.1,19.7 19.7,21.1 13.9,15.3'), fill },
  ],
});
