import type { Price } from '../data/types/primitives.ts';

/** Exactly the amounts that belong to the price's type. */
export function priceRecord({ type, minimum, maximum, hours }: Price): Price {
  switch (type) {
    case 'PRICE_FIXED':
      return { type, minimum };
    case 'PRICE_HOURLY':
      return { type, minimum, hours };
    case 'PRICE_INTERVAL':
      return { type, minimum, maximum };
    default:
      return { type };
  }
}
