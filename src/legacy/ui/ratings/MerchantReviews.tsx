import { Caption } from '../typography/texts';
import { TranslatedCaption } from '../typography/translatedTexts';
import { RatingWithText } from './RatingWithText';

type TextProps = {
  count?: number;
  /** Writes the word too, in place of the number in brackets. */
  extended?: boolean;
};

/** How many reviews there are. */
export const MerchantReviewsText = ({ count = 0, extended = false }: TextProps) => {
  const number = `(${count})`;
  return extended ? (
    <TranslatedCaption
      secondary
      translationId={count === 1 ? 'domain.reviews.numberSingular' : 'domain.reviews.numberPlural'}
      translationValues={{ count }}
    />
  ) : (
    <Caption secondary>{number}</Caption>
  );
};

type Props = TextProps & { average?: number; showEvenIfZero?: boolean; stars?: number };

/** A merchant's average in stars; nothing before the first review. */
export const MerchantReviews = ({ average, count, extended = true, showEvenIfZero = false, stars }: Props) =>
  count || showEvenIfZero ? (
    <RatingWithText initialRate={average} readonly stars={stars}>
      <MerchantReviewsText count={count} extended={extended} />
    </RatingWithText>
  ) : null;
