/*
 * Builds the typeahead by wrapping this folder's own text input.
 */
import { TextInput } from './TextInput';
import { withTypeahead } from './withTypeahead';

export const Typeahead = withTypeahead(TextInput);
