/*
 * Sums up a merchant's reviews as average, count and share per star, leaving out blocked ones.
 */
import type { State } from '../data/types/state.ts';

/**
 * With one digit, 4.25 becomes 42.5, then 43, then 4.3.
 */
const roundTo = (digits: number, value: number) => Math.round(value * 10 ** digits) / 10 ** digits;

/** What a merchant's reviews come to. */
export function ratingOf(state: State, merchantId: number) {
  const ratings = state.reviews
    .filter((review) => review.merchantId === merchantId && review.status !== 'BLOCKED')
    .map(({ rating }) => rating);
  const total = ratings.reduce((sum: number, rating) => sum + rating, 0);
  // Without reviews, the zero checks prevent a division by zero, which would give NaN.
  return {
    average: ratings.length === 0 ? 0 : roundTo(1, total / ratings.length),
    reviewsCount: ratings.length,
    stats: [5, 4, 3, 2, 1].map((rating) => {
      const reviews = ratings.filter((given) => given === rating).length;
      // Shares are rounded one by one, so three different ratings give 33 each, 99 in total.
      return { rating, reviews, percentage: ratings.length === 0 ? 0 : Math.round((reviews / ratings.length) * 100) };
    }),
  };
}
