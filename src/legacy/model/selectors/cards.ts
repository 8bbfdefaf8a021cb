import { createSelector } from 'reselect';
import type { Card } from '../../api/resources/cards';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';

/** The first day of the card's last month. */
export const getExpiringDate = (card: Card): Date =>
  new Date(Number(card.get('expiringYear')), Number(card.get('expiringMonth')) - 1);

/** The card that lasts longest comes first. */
export const sortByExpiringDate = (card: Card, other: Card): number =>
  getExpiringDate(other).getTime() - getExpiringDate(card).getTime();

export const cardsSelector = () =>
  createSelector([(state: RootState) => entitiesSelector(state).get('cards')], (cards) =>
    cards.sort(sortByExpiringDate),
  );
