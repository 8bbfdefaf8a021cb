import type { List } from 'immutable';
import { cloneElement, type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import type { FormName } from '../../constants/forms';
import { change } from '../../forms/formActions';
import { getFieldValue, hasForm } from '../../forms/formSelectors';
import type { Dispatch } from '../../model/Dispatch';
import type { SuggestionModel } from '../../model/entities/suggestions/SuggestionModel';
import type { RootState } from '../../model/RootState';
import { strategyTypes } from '../../model/selectors/strategyTypes';
import { exceptionTypes } from '../../model/slices/dialogVocabulary';
import { useSelector, useStore } from '../../model/storeBindings';
import { lower, trim } from '../../utils/text';
import { debouncePromise } from './debouncePromise';
import { getSuggestions, type Search, type Suggestion } from './getSuggestions';
import { suggestionsSelector } from './suggestionsSelector';
import type { TypeaheadOwner } from './typeahead/Typeahead';

/** How long a user must pause before the server is asked. */
const SEARCH_DELAY = 500;

const selectSuggestions = suggestionsSelector();

/** Asks once typing has paused, and not again for the text that was asked about last. */
const createSearch = (dispatch: Dispatch) => {
  let latest: { text: string; answer: ReturnType<typeof ask> } | undefined;
  const ask = (question: Search & { text: string }) => dispatch(getSuggestions(question));
  return debouncePromise((question: Search & { text: string }) => {
    const { text } = question;
    if (text !== '' && latest?.text === text) return latest.answer;
    latest = { answer: ask(question), text };
    return latest.answer;
  }, SEARCH_DELAY);
};

type Props = Search & {
  /** The list, with the field in it. */
  children: ReactElement<TypeaheadOwner>;
  form: FormName;
  /** The field whose text is searched for. */
  name: string;
  onStartTyping?: () => void;
  /** Not called for a text that has been changed since. */
  onEndSearch?: (search: { dataset: List<SuggestionModel>; value: string }) => void;
  onSearch: (choice: { suggestion: Suggestion }) => unknown;
};

/** Searches for what is typed into a field of a form, and hands what is found to the list around that field. */
export const Autocomplete = ({
  children,
  form,
  mapInput,
  mapOutput,
  name,
  onEndSearch,
  onSearch,
  onStartTyping,
  routeDomain,
  routeName,
}: Props) => {
  const { dispatch, getState, subscribe } = useStore();
  const [search] = useState(() => createSearch(dispatch));
  const [isSearching, setSearching] = useState(false);

  const readText = (state: RootState) => String(getFieldValue(state, form, name) ?? '');
  const readDataset = (state: RootState) => selectSuggestions(state, strategyTypes.BY_DOMAIN, routeName);
  const value = useSelector(readText);
  const dataset = useSelector(readDataset);

  const searchFor = (text: string) => search({ mapInput, mapOutput, routeDomain, routeName, text });

  const readComparableText = useEffectEvent(() =>
    hasForm(getState(), form) ? lower(trim(readText(getState()))) : undefined,
  );
  const startSearch = useEffectEvent(() => {
    onStartTyping?.();
    setSearching(true);
    const text = readText(getState());
    return searchFor(text).then(
      () => text,
      (failure: unknown) => (failure === exceptionTypes.PROMISE_CANCELED ? undefined : text),
    );
  });
  const endSearch = useEffectEvent((text: string) => {
    onEndSearch?.({ dataset: readDataset(getState()), value: text });
    setSearching(false);
  });

  // Told by the store and not by a drawing: who writes a text and then what is known of it must be heard in that order.
  useEffect(() => {
    let latest = readComparableText();
    let isShown = true;
    const unsubscribe = subscribe(async () => {
      const text = readComparableText();
      if (text === latest || text === undefined) return;
      latest = text;
      const searched = await startSearch();
      if (isShown && searched !== undefined && text === latest) endSearch(searched);
    });
    return () => {
      isShown = false;
      unsubscribe();
      search.cancel();
    };
  }, [search, subscribe]);

  return cloneElement(children, {
    dataset,
    loading: isSearching,
    onChange: (text) => dispatch(change(form, name, text)),
    onFocus: () => searchFor(value).catch(() => undefined),
    onSuggestionSelected: (suggestion) => onSearch({ suggestion: suggestion.toJS() }),
    value,
  });
};
