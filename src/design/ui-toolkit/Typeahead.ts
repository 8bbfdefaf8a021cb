import { typeaheadIn } from '../shared/typeaheadIn';
import { skin } from './skin';
import { TextInput } from './TextInput';
import { useTranslate } from './translations';

/** Its suggestions drop down under the field on every window. */
export const Typeahead = typeaheadIn({ skin, useTranslate, dropdownFrom: 0 })(TextInput);
