/*
 * Drawn in 24 units but shown at 32, so everything appears a third larger than its numbers; a
 * ray's width of 1.4 becomes nearly 1.9.
 */
import { illustration } from '../illustration';
import { arc, box } from '../outlines';

/**
 * `as const` keeps 'round' a literal type instead of widening it to any string.
 */
const ray = (d: string) => ({ stroke: '#F95C28', strokeLinecap: 'round', strokeWidth: 1.4, d }) as const;

/** A light bulb. */
export const TipSuggestionIllustration = illustration({
  width: 32,
  height: 32,
  viewBox: '0 0 24 24',
  layers: [
    {
      fill: '#48BFCC',
      fillRule: 'evenodd',
      d: 'M12 5.6A5.6 5.6 0 0 1 15.2 15.8V17.6H8.8V15.8A5.6 5.6 0 0 1 12 5.6zM12 6.9A4.3 4.3 0 0 0 10.1 15V16.3H13.9V15A4.3 4.3 0 0 0 12 6.9z',
    },
    { fill: '#274964', d: 'M10.2 22H13.8A1.8 1.8 0 0 1 10.2 22z' },
    ray('M12 1.2V3.2'),
    ray('M1.6 11.4H3.6'),
    ray('M22.4 11.4H20.4'),
    ray('M4.6 4L6 5.4'),
    ray('M19.4 4L18 5.4'),
    { stroke: '#48BFCC', strokeLinecap: 'round', strokeWidth: 1, d: arc(12, 11.2, 2.7, 270, 350) },
    { fill: '#274964', d: box(8.8, 18.2, 6.4, 1.3, 0.6) + box(8.8, 20.1, 6.4, 1.3, 0.6) },
  ],
});
