import { findById, findByPropIn, findByUuid } from '../../constants/finders';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';

/** Those of both roles. */
export const quotesSelector = (state: RootState) => entitiesSelector(state).get('quotes');

export const merchantQuotesSelector = () => (state: RootState) => quotesSelector(state).get('merchant');

/** By uuid, or else by id. */
export const merchantQuoteSelectorByUuid = () => (state: RootState, key: string) => {
  const quotes = merchantQuotesSelector()(state);
  return quotes.find(findByUuid(key)) ?? quotes.find(findById(key));
};

/** Such as the quote of a request: the path is `['request', 'id']`. */
export const merchantQuoteSelectorByPropIn = (path: readonly string[]) => (state: RootState, value: unknown) =>
  merchantQuotesSelector()(state).find(findByPropIn(path, value));
