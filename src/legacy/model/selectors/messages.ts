/*
 * Reads messages from the store and narrows them to one conversation on request. The sorted list
 * is memoized once and shared, so selectors made by the factory repeat just the filtering, and
 * that order survives it.
 */
import { createSelector } from 'reselect';
import type { MessageModel } from '../entities/messages/MessageModel';
import { sortByDate } from '../entities/sortByDate';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { firstOperand, secondOperand, strategyOperand } from './operands';
import { strategyTypes } from './strategyTypes';

/** Oldest first, for all selectors of this kind. */
const sortedMessagesSelector = createSelector(
  [(state: RootState) => entitiesSelector(state).get('messages')],
  sortByDate('createdAt'),
);

/**
 * Both parts must match strictly, so an id of '1' does not match 1, and a quote and another record
 * with the same id stay apart.
 */
export const filterByContext =
  (objectId: unknown, objectType: unknown) =>
  (message: MessageModel): boolean =>
    message.getIn(['context', 'objectId']) === objectId && message.getIn(['context', 'objectType']) === objectType;

/** All, or those of one conversation; oldest first. */
export const messagesSelector = () =>
  createSelector(
    [sortedMessagesSelector, strategyOperand, firstOperand<string>, secondOperand<string>],
    (messages, strategy, objectId, objectType) =>
      strategy === strategyTypes.BY_CONTEXT ? messages.filter(filterByContext(objectId, objectType)) : messages,
  );
