/*
 * Describes the credit packs offered to the logged-in user and declares the route that lists them,
 * with a decoder but no mapper.
 */
import { list, map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, optional } from '@/services/codecs/unions';
import { defineRoute } from '../defineRoute';

/**
 * Serves both the full and the discounted price of a pack, so the two can be compared figure by
 * figure.
 */
const amount = map({ grossAmount: t.number, netAmount: t.number, vatAmount: t.number });

/** Amounts are in cents. */
export const AnyCreditPackCodec = map({
  appleAppStoreProductId: optional(nullable(t.string)),
  autorecharge: t.boolean,
  bestSeller: t.boolean,
  createdAt: nullable(t.string),
  credits: nullable(t.number),
  flat: t.boolean,
  flatExpiresAt: nullable(t.string),
  id: t.string,
  name: t.string,
  price: map({ discountAmount: t.number, discounted: amount, discountPercentage: t.number, full: amount }),
  promo: t.boolean,
  promoExpiresAt: nullable(t.string),
});

export type CreditPack = t.TypeOf<typeof AnyCreditPackCodec>;

/**
 * One pack that doesn't fit refuses the whole list.
 */
export const makeGetCreditPacksDecoder = () => list(AnyCreditPackCodec);

export const creditPacks = {
  QUERY: defineRoute('GET', 'users/self/credit-packs', { makeDecoder: makeGetCreditPacksDecoder }),
};
