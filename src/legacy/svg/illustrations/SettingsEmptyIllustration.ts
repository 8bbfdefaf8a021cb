/*
 * Stacks the profile on the shared phone: the white panel first, then three bars, each 3 units
 * further in on both sides (29, 23 and 17 wide), and the avatar over its shadow, with the hair
 * last so that it covers the head.
 */
import { illustration } from '../illustration';
import { box, disc, oval } from '../outlines';
import { homeButton, phone, screenFrame, surroundings } from './details';

/**
 * The avatar's middle. Its shadow uses the same `x` but sits about 3.7 units lower.
 */
const [x, y] = [99.596, 67.35];

/** A phone whose screen shows somebody's profile. */
export const SettingsEmptyIllustration = illustration({
  width: 200,
  height: 180,
  layers: [
    ...surroundings(100, 87, { rings: '36,104 158,52', signs: '42,50 60,22 150,22 160,116' }),
    ...phone,
    screenFrame,
    { fill: '#fff', d: box(79, 67, 41, 52, 3) },
    ...[88, 97, 106].map((top, index) => ({ fill: '#48bfcc', d: box(85 + index * 3, top, 29 - index * 6, 3, 1.5) })),
    homeButton,
    { fill: '#37c9d9', fillOpacity: 0.2, d: oval(x, 71.031, 13.123, 13.081) },
    { fill: '#fff', d: oval(x, y, 13.123, 13.081) },
    { stroke: '#274b65', strokeWidth: 1.4, d: oval(x, y, 12.4, 12.4) },
    {
      fill: '#274b65',
      d: `${disc(x, 64.4, 4.2)}M91.8 74.6Q93.2 69.6 97.4 69.6H101.8Q106 69.6 107.4 74.6Q99.6 81.4 91.8 74.6z`,
    },
    {
      fill: '#274964',
      d: 'M95 64.6Q94.2 58.8 99.4 58.8Q105 58.8 104.2 64.6Q103.4 62.4 101.6 62.2Q98.6 62.6 97.2 61.8Q95.6 62.6 95 64.6z',
    },
  ],
});
