/*
 * Keeps the list of cards in order and moves the primary mark from one card to another when a card
 * is added or chosen.
 */
import { List } from 'immutable';
import type { Card } from '../../../api/resources/cards';
import { findById, findByProp } from '../../../constants/finders';
import { createReducer } from '../../createReducer';
import { updateState } from '../listState';
import { keepEqual } from '../records';
import { CARD_CREATED, CARD_PRIMARY_SET_OPTIMISTIC, CARD_REMOVED, CARDS_GOT } from './cardActions';

type Cards = List<Card>;

/**
 * Writes the flag on every card, so the old primary one loses it. An id that isn't in the list
 * leaves no card primary.
 */
const setPrimary = (cards: Cards, id: string): Cards => cards.map((card) => card.set('primary', card.get('id') === id));

/** A card that is entered again takes the place of the one that it was. */
const add = (cards: Cards, card: Card): Cards => {
  // Compared by hash, because the same card may come back under a new id.
  const index = cards.findIndex(findByProp('hash', card.get('hash')));
  const replaced = index < 0 ? undefined : cards.get(index);
  const added = replaced ? cards.set(index, card) : cards.push(card);
  // A replacement inherits the primary mark even if it comes without it; otherwise the list would
  // be left with none.
  return card.get('primary') || replaced?.get('primary') ? setPrimary(added, card.get('id')) : added;
};

export const cardsReducer = createReducer<Cards>(List(), {
  [CARDS_GOT]: keepEqual<Cards>,
  [CARD_CREATED]: add,
  [CARD_PRIMARY_SET_OPTIMISTIC]: (cards, { cardId }: { cardId: string }) => setPrimary(cards, cardId),
  [CARD_REMOVED]: (state, { cardId }: { cardId: string }) =>
    updateState({ callback: (index) => state.delete(index), find: findById(cardId), state }),
});
