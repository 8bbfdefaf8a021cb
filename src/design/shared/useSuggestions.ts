import { useEffect, useEffectEvent, useState } from 'react';
import { nl2s } from '@/services/primitives/text';
import type { Labelled } from './OptionsMenu';

/** "typed" when the text came to equal a suggestion's label. */
export type SuggestionReason = 'selected' | 'typed';

export type SuggestionsProps<Suggestion extends Labelled> = {
  /** The text of the field, which the caller keeps. */
  value: string;
  onChange: (text: string) => void;
  /**
   * Nothing means no list at all, an empty list that nothing was found. Another function asks anew, so it has to stay the
   * same from drawing to drawing.
   */
  getSuggestions: (text: string) => Promise<readonly Suggestion[] | null | undefined>;
  onSuggestion: (suggestion: Suggestion, reason: SuggestionReason) => void;
};

/** Milliseconds without a new letter before anybody is asked. */
const pause = 500;

/** Asks for suggestions to the text of a field once the field has been entered, and takes the choice among them. */
export const useSuggestions = <Suggestion extends Labelled>({
  value,
  onChange,
  getSuggestions,
  onSuggestion,
}: SuggestionsProps<Suggestion>) => {
  const [activated, setActivated] = useState(false);
  const [selected, setSelected] = useState<Suggestion>();
  const [suggestions, setSuggestions] = useState<readonly Suggestion[]>();
  const [loading, setLoading] = useState(false);
  const [pristine, setPristine] = useState(true);

  const take = useEffectEvent((list: readonly Suggestion[] | undefined) => {
    setSuggestions(list);
    setLoading(false);
    const typed = nl2s(value).toLowerCase();
    const equal = pristine ? undefined : list?.find(({ label }) => label.toLowerCase() === typed);
    if (equal) onSuggestion(equal, 'typed');
  });

  const isAsking = activated && value !== selected?.label;
  useEffect(() => {
    if (!isAsking) return;
    setSelected(undefined);
    setSuggestions(undefined);
    setLoading(true);
    // Only the answer to the present text counts.
    let isWanted = true;
    const ask = async () => {
      try {
        return (await getSuggestions(value)) ?? undefined;
      } catch {
        return undefined;
      }
    };
    const timer = setTimeout(async () => {
      const list = await ask();
      if (isWanted) take(list);
    }, pause);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isAsking, value, getSuggestions]);

  return {
    suggestions,
    loading,
    enter: () => {
      setActivated(true);
      setSelected(undefined);
    },
    type: (text: string) => {
      setPristine(false);
      onChange(text);
    },
    choose: (suggestion: Suggestion) => {
      setSelected(suggestion);
      setSuggestions(undefined);
      setLoading(false);
      setPristine(true);
      onChange(suggestion.label);
      onSuggestion(suggestion, 'selected');
    },
  };
};
