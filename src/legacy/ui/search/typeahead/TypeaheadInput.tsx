import type { ComponentProps } from 'react';
import { Input } from '../../forms/input/Input';
import { autoComplete } from '../../forms/input/inputVocabulary';

type Props = Omit<ComponentProps<typeof Input>, 'autoComplete' | 'autoSubmit' | 'selectTextOnFocus'>;

/** The field of a `Typeahead`. Its return key sends the form. */
export const TypeaheadInput = (props: Props) => (
  <Input {...props} autoComplete={autoComplete.OFF} autoSubmit selectTextOnFocus />
);
