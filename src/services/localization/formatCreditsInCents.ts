/**
 * Writes cents as credits with two decimals and a comma: 1234 becomes "12,34".
 */
export const formatCreditsInCents = ({ creditsInCents }: { creditsInCents: number }): string =>
  (creditsInCents / 100).toFixed(2).replace('.', ',');
