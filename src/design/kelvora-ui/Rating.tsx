/*
 * Shows an average rating as stars, a figure, a verbal label and a count of reviews, in the
 * combinations that the switch lists. Small pure functions turn numbers into star kinds, short
 * counts and label ids. Rating prepares the common pieces first, and the chosen case then puts
 * them together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatRating, type StarProps } from '../shared/Star';
import { Star } from './Star';
import { Text } from './Text';
import { useTranslation } from './translations';

export type RatingProps = {
  summary: 'no-summary' | 'minimal' | 'text';
  reviewsKind: 'no-reviews' | 'minimal' | 'text';
  stars: 1 | 5;
  /** The average, from 0 to 5. */
  rating: number;
  reviewsCount: number;
  kind: 'inline' | 'column';
};

/**
 * Stars are numbered from 1, which starOf relies on.
 */
const places = [1, 2, 3, 4, 5] as const;

export const starOf = (place: number, rating: number): StarProps['kind'] => {
  // Rounds to the nearest half. A rating of 3.7 becomes 7.4, then 7, then 3.5: places 1 to 3 are
  // full, 4 is half because 4 - 0.5 = 3.5, and 5 is empty. Ties go up, so 4.25 shows as 4.5.
  const rounded = Math.round(rating * 2) / 2;
  if (place - 0.5 === rounded) return 'half';
  return place <= rounded ? 'full' : 'empty';
};

/** Keeps large numbers short: 1234 shows as "1200+". */
export const countOf = (reviews: number): string => {
  if (reviews <= 1000) return `${reviews}`;
  // Keeps the two leading digits: 12345 has five, so the step is 10 ** 3 and the result "12000+".
  // Exactly 1000 is still shown in full, while 1001 becomes "1000+".
  const step = 10 ** (`${reviews}`.length - 2);
  return `${Math.floor(reviews / step) * step}+`;
};

export const ratingLabelOf = (rating: number): string | undefined => {
  // The limits are compared with the figure as it is displayed, so label and figure agree. The
  // formatted text must parse as a number; a decimal comma would give NaN, and so no label.
  const value = Number(formatRating(rating));
  if (value >= 4.6) return 'rating.reviews.label.maximum';
  if (value >= 4) return 'rating.reviews.label.great';
  return value >= 3.5 ? 'rating.reviews.label.good' : undefined;
};

function Reviews({ count, size }: { count: number; size: 's' | 'xs' }) {
  // Zero and one have sentences of their own; the count is shortened only for what is put into the
  // text.
  const id = count === 0 ? 'rating.reviews.zero' : count === 1 ? 'rating.reviews.one' : 'rating.reviews.many';
  const text = useTranslation({ id, values: { value: countOf(count) } });
  return (
    <Text kind={size === 's' ? 'bodyS' : 'bodyXS'} colorName="grey300" ellipsis>
      {text}
    </Text>
  );
}

function Label({ id }: { id: string }) {
  return (
    <Text kind="bodySMedium" colorName="grey300">
      {useTranslation({ id })}
    </Text>
  );
}

/** What is shown for each way of summing up. Other ways show nothing. */
export function Rating({ summary, reviewsKind, stars, rating, reviewsCount, kind }: RatingProps) {
  const value = (
    <Text kind="bodySMedium" colorName="grey300">
      {formatRating(rating)}
    </Text>
  );
  const starsOf = (size: number) => (
    <View style={styles.close}>
      {places.map((place) => (
        <Star key={place} kind={starOf(place, rating)} size={size} />
      ))}
    </View>
  );
  // Sets a score beside or above the reviews, by kind. Left out, the reviews render nothing.
  const lay = (score: ReactNode, reviews?: ReactNode) => (
    <View style={kind === 'inline' ? styles.inline : styles.column}>
      {score}
      {reviews}
    </View>
  );
  // The exact count, not shortened by countOf.
  const shortCount = <Text kind="bodyXS" colorName="grey300" style={styles.shortCount}>{`(${reviewsCount})`}</Text>;
  const labelId = ratingLabelOf(rating);

  // The three choices are joined into one key, number of stars first. The const assertion keeps
  // the key a union of literals, so a misspelt case does not compile.
  switch (`${stars} ${summary} ${reviewsKind}` as const) {
    case '5 no-summary no-reviews':
      return starsOf(16);
    case '5 no-summary text':
      return lay(starsOf(16), <Reviews count={reviewsCount} size="xs" />);
    case '1 minimal no-reviews':
    case '1 minimal text': {
      // With one star the star is always full, and only the figure tells the rating.
      const score = (
        <View style={styles.close}>
          <Star kind="full" size={12} />
          {value}
        </View>
      );
      return reviewsKind === 'text' ? lay(score, <Reviews count={reviewsCount} size="s" />) : score;
    }
    case '5 minimal text':
      return lay(
        <View style={styles.close}>
          {value}
          {starsOf(12)}
        </View>,
        <Reviews count={reviewsCount} size="xs" />,
      );
    case '5 minimal minimal':
    case '5 text minimal': {
      const score = (
        <View style={styles.close}>
          {value}
          {starsOf(12)}
          {shortCount}
        </View>
      );
      // Ratings displayed below 3.5 have no label, so 'text' then looks the same as 'minimal'.
      if (summary === 'minimal' || !labelId) return score;
      return (
        <View style={kind === 'inline' ? styles.close : styles.column}>
          <Label id={labelId} />
          {score}
        </View>
      );
    }
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  close: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  inline: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { alignItems: 'flex-start', gap: 4 },
  shortCount: { paddingLeft: 4 },
});
