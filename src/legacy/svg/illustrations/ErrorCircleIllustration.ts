import { illustration } from '../illustration';
import { box, disc, polygon } from '../outlines';

/** A warning that lets the colour behind it shine through its disc. */
export const ErrorCircleIllustration = illustration({
  width: 48,
  height: 48,
  layers: [
    { fill: '#fff', opacity: 0.3, d: disc(24, 24, 24) },
    { fill: '#343a43', d: polygon('24,7.5 41,37 7,37', 4) },
    { fill: '#fff', d: polygon('24,11.8 37.4,35 10.6,35', 2.6) },
    { fill: '#274964', d: box(22.8, 19, 2.4, 8.6, 1.2) + disc(24, 31, 1.5) },
  ],
});
