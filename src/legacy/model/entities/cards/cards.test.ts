/*
 * Replays a fetched list of two cards and then a new card, and checks the order and which card is
 * primary.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { entitiesAfter } from '../entitiesAfter';

/**
 * The hash tells whether two cards are the same: id 3 with hash a replaces id 1, and becomes
 * primary because that one was.
 */
const card = (id: string, hash: string, primary: boolean) => ImmutableMap({ hash, id, primary });

it.each([
  [
    'takes the place and the role of the same card',
    card('3', 'a', false),
    [
      ['3', true],
      ['2', false],
    ],
  ],
  [
    'comes last when it is another one',
    card('3', 'c', false),
    [
      ['1', true],
      ['2', false],
      ['3', false],
    ],
  ],
  [
    'becomes the only primary one',
    card('3', 'c', true),
    [
      ['1', false],
      ['2', false],
      ['3', true],
    ],
  ],
])('a new card %s', (_, added, expected) => {
  const cards = entitiesAfter([
    ['CARDS_GOT', List([card('1', 'a', true), card('2', 'b', false)])],
    ['CARD_CREATED', added],
  ]).get('cards');
  expect(cards.map((held) => [held.get('id'), held.get('primary')]).toArray()).toEqual(expected);
});
