/*
 * Reads the customer's quotes, one by id or a list. The sorted list is computed once for all list
 * selectors and again only when the quotes change; each call of `customerQuotesSelector` makes a
 * selector with a memory of its own, so callers with different ids don't displace each other's
 * result.
 */
import { createSelector } from 'reselect';
import { findByIds } from '../../constants/finders';
import type { CustomerQuoteModel } from '../entities/quotes/CustomerQuoteModel';
import { sortByDate } from '../entities/sortByDate';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { firstOperand, strategyOperand } from './operands';
import { type Strategy, strategyTypes } from './strategyTypes';

const quotesSelector = (state: RootState) => entitiesSelector(state).getIn(['quotes', 'customer']);

/** Newest first, for all selectors of this kind. */
const sortedQuotesSelector = createSelector([quotesSelector], sortByDate('createdAt', 'MILK'));

/**
 * Takes the quote straight from the table by its key, so no sorting is needed. Another strategy
 * gives undefined.
 */
export const customerQuoteSelector =
  () =>
  (state: RootState, strategy: Strategy, id: string): CustomerQuoteModel | undefined =>
    strategy === strategyTypes.BY_ID ? quotesSelector(state).get(id) : undefined;

/** Newest first. */
export const customerQuotesSelector = () =>
  createSelector(
    [sortedQuotesSelector, strategyOperand, firstOperand<Iterable<string>>],
    (quotes, strategy, ids = []) => (strategy === strategyTypes.BY_IDS ? quotes.filter(findByIds(ids)) : quotes),
  );

/** Whether the merchant has written more than the quote. */
export const didMerchantFollowUpOnTheQuote = ({ quote }: { quote: { has(name: 'merchantFirstAnswerAt'): boolean } }) =>
  quote.has('merchantFirstAnswerAt');
