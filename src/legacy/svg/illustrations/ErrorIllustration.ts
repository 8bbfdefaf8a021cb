/*
 * Lays the shared scenery and phone down first, then a white panel over its pale shadow, the frame
 * and button, and the face last.
 */
import { illustration } from '../illustration';
import { box } from '../outlines';
import { homeButton, phone, plus, screenFrame, surroundings } from './details';

/**
 * Turning a plus by 45 degrees about its own middle makes an x.
 */
const eye = (x: number) => ({ ...plus(x, 81, '#274964', 4), transform: `rotate(45 ${x} 81)` });

/** A phone whose screen shows a sad face. */
export const ErrorIllustration = illustration({
  width: 200,
  height: 180,
  layers: [
    ...surroundings(100, 87, { rings: '34,66 158,40 150,122', signs: '48,36 44,112 164,78 134,20' }),
    ...phone,
    { fill: '#37c9d9', fillOpacity: 0.2, d: box(79, 66, 42, 47, 3) },
    { fill: '#fff', d: box(79, 63, 42, 47, 3) },
    screenFrame,
    homeButton,
    { stroke: '#274b65', strokeLinecap: 'round', strokeWidth: 2, d: 'M90.5 100.5A10.5 10.5 0 0 1 109.5 100.5' },
    eye(88),
    eye(112),
  ],
});
