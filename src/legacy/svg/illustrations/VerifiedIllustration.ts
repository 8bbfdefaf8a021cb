/*
 * Joins the disc, its scalloped edge and two ribbons into one path.
 */
import { illustration } from '../illustration';
import { bend, disc } from '../outlines';

/**
 * Twelve discs, 30 degrees apart. They reach 7.2 + 2.2 = 9.4 from the middle, just inside the
 * width of 19.
 */
const seal = Array.from({ length: 12 }, (_, index) =>
  disc(9.5 + 7.2 * Math.sin((index * Math.PI) / 6), 9.5 - 7.2 * Math.cos((index * Math.PI) / 6), 2.2),
);

/** A rosette. */
export const VerifiedIllustration = illustration({
  width: 19,
  height: 25,
  layers: [
    {
      fill: '#48CC54',
      d: `${disc(9.5, 9.5, 7.6)}${seal.join('')}M4.2 14.5L9 16.5L6.6 25L4.9 22.1L1.6 22.7zM14.8 14.5L17.4 22.7L14.1 22.1L12.4 25L10 16.5z`,
    },
    { fill: '#FFF', d: bend([5.6, 9.7], [8.5, 12.4], [13.5, 6.8], 1.7) },
  ],
});
