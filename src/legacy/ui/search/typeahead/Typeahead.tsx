import { List } from 'immutable';
import { type ComponentProps, cloneElement, type ReactElement, useEffect, useRef, useState } from 'react';
import { keyboard } from '@/device/keyboard';
import type { SuggestionModel } from '../../../model/entities/suggestions/SuggestionModel';
import type { TextInputElement } from '../../forms/input/InputView';
import { Column } from '../../layout/boxes';
import type { TypeaheadInput } from './TypeaheadInput';
import { TypeaheadResults } from './TypeaheadResults';

/** What comes from whoever finds the suggestions. The handlers of a choice are waited for before the list closes. */
export type TypeaheadOwner = {
  dataset?: List<SuggestionModel>;
  loading?: boolean;
  /** The text of the field. */
  value?: string;
  /** Gets the name of a chosen suggestion, not what is typed. */
  onChange?: (text: string) => unknown;
  onFocus?: () => unknown;
  onSuggestionSelected?: (suggestion: SuggestionModel) => unknown;
};

type Props = TypeaheadOwner & {
  autoFocus?: boolean;
  /** The field. */
  children: ReactElement<Pick<ComponentProps<typeof TypeaheadInput>, 'innerRef' | 'onChange' | 'onFocus'>>;
  /** Shown while nothing is typed and nothing suggested. */
  noValueLabelId?: string;
  /** Whether there is a list at all. */
  showResults?: boolean;
  /** Above the suggestions; wins over `suggestionsLabelId`. */
  suggestionsLabel?: string;
  suggestionsLabelId?: string;
};

/** Opens a list of suggestions under a text field while somebody writes in it. */
export const Typeahead = ({
  autoFocus = false,
  children,
  dataset = List(),
  loading = false,
  noValueLabelId = 'searchbar.generic.noResults.short',
  onChange,
  onFocus,
  onSuggestionSelected,
  showResults = true,
  suggestionsLabel,
  suggestionsLabelId,
  value = '',
}: Props) => {
  const [isOpen, setOpen] = useState(false);
  const input = useRef<TextInputElement>(null);
  /** What was chosen last, until the user types on. */
  const choice = useRef<SuggestionModel>(undefined);

  useEffect(() => {
    if (autoFocus) input.current?.focus();
  }, [autoFocus]);

  useEffect(() => {
    let isKeyboardOpen = false;
    return keyboard.listen({
      onHide: () => {
        if (!isKeyboardOpen) return;
        isKeyboardOpen = false;
        setOpen(false);
        // Android's back key hides the keyboard and leaves the field its focus.
        input.current?.blur();
      },
      onShow: () => {
        isKeyboardOpen = true;
        // It is there for another field, which the list might cover.
        if (input.current?.isFocused() === false) setOpen(false);
      },
    });
  }, []);

  const choose = async (suggestion: SuggestionModel) => {
    choice.current = suggestion;
    await onChange?.(suggestion.get('name'));
    await onSuggestionSelected?.(suggestion);
    if (choice.current !== suggestion) return;
    setOpen(false);
    // The list goes before the keyboard does, which by now may be there for another field.
    setTimeout(() => {
      if (!input.current || input.current.isFocused() === false) return;
      input.current.blur();
      keyboard.dismiss();
    });
  };

  return (
    <Column>
      {cloneElement(children, {
        innerRef: (element) => {
          input.current = element;
        },
        onChange: () => {
          choice.current = undefined;
          setOpen(true);
        },
        onFocus: () => {
          setOpen(true);
          onFocus?.();
        },
      })}
      {showResults && (isOpen || loading) && (
        <TypeaheadResults
          dataset={dataset}
          label={suggestionsLabel}
          labelId={suggestionsLabelId}
          loading={loading}
          noValueLabelId={noValueLabelId}
          onItemClick={choose}
          open={isOpen}
          value={value}
        />
      )}
    </Column>
  );
};
