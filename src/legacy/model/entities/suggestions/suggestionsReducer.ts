/*
 * Keeps one list of hits for each domain. A new answer replaces the domain's list as a whole,
 * while a removal filters single hits out of it by uuid.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { findByUuid } from '../../../constants/finders';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';
import { type SuggestionModel, toSuggestion } from './SuggestionModel';
import { REMOVE_SUGGESTION, SUGGESTIONS_GOT } from './suggestionActions';

type Suggestions = ImmutableMap<string, List<SuggestionModel>>;

/**
 * Other domains have no entry until their first answer.
 */
const initialState: Suggestions = ImmutableMap({ SERVICES: List<SuggestionModel>(), TAGS: List<SuggestionModel>() });

/** The latest hits of each search, by the name of its route. */
export const suggestionsReducer = createReducer(initialState, {
  // Without `data` the list becomes empty, which clears earlier hits.
  [SUGGESTIONS_GOT]: (suggestions, { data, domain }: { data?: Iterable<unknown>; domain: string }) =>
    suggestions.set(domain, keepEqual(suggestions.get(domain), List(data).map(toSuggestion))),
  // An unknown domain returns the same state, so a removal adds no entry.
  [REMOVE_SUGGESTION]: (suggestions, { domain, uuid }: { domain: string; uuid: string }) =>
    suggestions.has(domain)
      ? suggestions.update(domain, List(), (hits) => hits.filterNot(findByUuid(uuid)))
      : suggestions,
});
