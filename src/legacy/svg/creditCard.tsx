import { box } from './outlines';
import { type Layer, Picture } from './Picture';

/** Makes the picture of a payment card, which takes the size that it is given but keeps a card's proportions. */
export const creditCard = (color: string, brand: readonly Layer[]) => {
  const layers = [{ fill: color, d: box(0, 5, 32, 21.333, 2) }, ...brand];
  const CreditCard = (size: { height: number; width: number }) => (
    <Picture {...size} layers={layers} viewBox="0 0 32 32" />
  );
  return CreditCard;
};
