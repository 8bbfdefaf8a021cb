/*
 * Shows a rating in one row: a single full star whatever the score, the formatted rating, and the
 * number of reviews in brackets, so 12 reads "(12)".
 */
import { formatRating, Star } from '../shared/Star';
import { Flex } from './Flex';
import { skin } from './skin';
import { Text } from './Text';

export type RatingProps = { kind: 'compact'; rating: number; reviewCount: number };

export function Rating({ rating, reviewCount }: RatingProps) {
  return (
    <Flex direction="row" align="center" style={{ gap: 4 }}>
      <Star skin={skin} kind="full" size={16} />
      <Text kind="bodySMedium">{formatRating(rating)}</Text>
      <Text kind="bodyXS" colorName="gray300">{`(${reviewCount})`}</Text>
    </Flex>
  );
}
