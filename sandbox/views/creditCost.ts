import type { Tag } from '../data/types/catalogue.ts';
import { wholeCredits } from './walletRecord.ts';

/** What a quote costs its merchant, in credits and more exactly in hundredths. */
export const creditCost = ({ quoteCostInCents: { avg, max, min } }: Tag) => ({
  creditCost: { avg: wholeCredits(avg), max: wholeCredits(max), min: wholeCredits(min) },
  creditCostInCents: { avg, max, min },
});
