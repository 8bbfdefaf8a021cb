/*
 * Draws a row of stars, either as one image that can show halves or as radio buttons that set and
 * report a whole rate. A pressed rate is kept in state until the caller passes a different
 * `initialRate`.
 */
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { StarEmptyIcon, StarFullIcon, StarHalfIcon } from '../../svg/icons';
import { Row } from '../layout/boxes';
import { colors } from '../theme/colors';
import { Button } from '../touchables/touchables';

export type RatingProps = {
  initialRate?: number;
  justify?: ViewStyle['justifyContent'];
  /**
   * Gets a rate from 1 to `stars`, also when the star pressed is the one already chosen.
   */
  onClick?: (rate: number) => void;
  /** Shows halves, and can't be changed. */
  readonly?: boolean;
  /** Pixels of a star. */
  size?: number;
  /** How many there are. */
  stars?: number;
};

/**
 * `share` may lie outside 0 to 1. At a rate of 3.5 the third star gets 1.5 and is full, the fourth
 * 0.5 and is half, the fifth -0.5 and is empty.
 */
export const iconFor = (share: number) => {
  if (share <= 0.25) return StarEmptyIcon;
  return share <= 0.75 ? StarHalfIcon : StarFullIcon;
};

/** A row of stars to read or to press. */
export function Rating({ initialRate = 0, justify, onClick, readonly = false, size = 16, stars = 5 }: RatingProps) {
  const [given, setGiven] = useState(initialRate);
  const [rate, setRate] = useState(initialRate);
  // Takes over a new `initialRate` during the render, which React then repeats at once. Without
  // updating `given` the condition would stay true and the renders wouldn't end.
  if (given !== initialRate) {
    setGiven(initialRate);
    setRate(initialRate);
  }
  const places = Array.from({ length: stars }, (_, index) => index);
  // Rounds to the nearest half: 3.7 doubles to 7.4, rounds to 7 and gives 3.5.
  const shown = readonly ? Math.round(initialRate * 2) / 2 : rate;
  const icons = places.map((index) => {
    const Star = iconFor(shown - index);
    return <Star key={index} fill={colors.yellow900} size={size} />;
  });

  if (readonly) {
    return (
      <Row accessible aria-label={`${shown}/${stars}`} justify={justify} role="img">
        {icons}
      </Row>
    );
  }
  const choose = (index: number) => {
    setRate(index + 1);
    onClick?.(index + 1);
  };
  return (
    <Row justify={justify} role="radiogroup">
      {places.map((index) => (
        <Button
          key={index}
          aria-checked={index + 1 === rate}
          label={`${index + 1}/${stars}`}
          onClick={() => choose(index)}
          role="radio"
        >
          {icons[index]}
        </Button>
      ))}
    </Row>
  );
}
