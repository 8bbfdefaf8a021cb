import { list, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional } from '@/services/codecs/unions';
import { type List, Map } from '@/services/collections/immutable';
import { isBeforeOrEqual, moment } from '../../utils/date';
import { merge, slugify } from '../../utils/text';
import { defineRoute } from '../defineRoute';

const cardRecord = strict({
  brand: oneOf('American Express', 'MasterCard', 'Unknown', 'Visa'),
  expiringMonth: t.string,
  expiringYear: t.string,
  id: t.string,
  last4Digits: t.string,
  name: t.string,
  persisted: optional(t.boolean),
  primary: t.boolean,
  token: optional(t.string),
});

type CardRecord = t.TypeOf<typeof cardRecord>;

/** A card is good until its month ends, by the clock of the phone. */
export const isExpired = (card: CardRecord): boolean => {
  // Months count from 0 here, so this is the first instant of the month after.
  const end = new Date(Number(card.get('expiringYear')), Number(card.get('expiringMonth')));
  return isBeforeOrEqual(end, moment());
};

/** The same for one piece of plastic however often it is added. */
export const getHash = (card: CardRecord): string =>
  slugify(merge([card.get('brand'), card.get('expiringMonth'), card.get('expiringYear'), card.get('last4Digits')]));

const toCard = (card: CardRecord) => Map({ ...card.toJSON(), expired: isExpired(card), hash: getHash(card) });

export type Card = ReturnType<typeof toCard>;

export const makeCreateCardDecoder = () => cardRecord;
export const makeCreateCardMapper = () => toCard;

export const makeGetCardsDecoder = () => list(cardRecord);
export const makeGetCardsMapper = () => (cards: List<CardRecord>) => cards.map(toCard);

export const cards = {
  CREATE: defineRoute('POST', 'users/self/cards', {
    makeDecoder: makeCreateCardDecoder,
    makeMapper: makeCreateCardMapper,
  }),
  CREATE_CARD_SECRET: defineRoute('POST', 'users/self/card-secret'),
  DELETE: defineRoute('DELETE', 'users/self/cards/:cardId'),
  QUERY: defineRoute('GET', 'users/self/cards', {
    makeDecoder: makeGetCardsDecoder,
    makeMapper: makeGetCardsMapper,
  }),
  UPDATE: defineRoute('PATCH', 'users/self/cards/:cardId'),
};
