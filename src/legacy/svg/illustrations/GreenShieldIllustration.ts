/*
 * Two mirrored halves meet at x = 14. The lighter half disc and the two-part check mark must
 * follow the white disc to stay visible.
 */
import { illustration } from '../illustration';
import { arc, disc, polygon } from '../outlines';

export const GreenShieldIllustration = illustration({
  width: 28,
  height: 32,
  layers: [
    { fill: '#66E6A2', d: 'M14 0V32Q0 26.5 0 13V4.5Q8 4.5 14 0z' },
    { fill: '#00D664', d: 'M14 0V32Q28 26.5 28 13V4.5Q20 4.5 14 0z' },
    { fill: '#FFF', d: disc(14, 15, 8) },
    { fill: '#E1EBF0', d: `${arc(14, 15, 8, 0, 180)}z` },
    { fill: '#00D664', d: polygon('9,15.2 10.5,13.7 13.9,17.1 13.3,19.5') },
    { fill: '#00D664', d: polygon('18.1,11.4 19.6,12.9 13.3,19.5 12,17.8') },
  ],
});
