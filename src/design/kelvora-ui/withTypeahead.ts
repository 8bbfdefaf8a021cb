import { typeaheadIn } from '../shared/typeaheadIn';
import { skin } from './skin';
import { breakpoints } from './tokens';
import { useTranslate } from './translations';

export type { TypeaheadProps } from '../shared/typeaheadIn';

/**
 * Turns a field into one with suggestions, which drop down under it; on narrow windows it opens a page of its own. The
 * field has to draw what `renderExtension` gives right under its frame.
 */
export const withTypeahead = typeaheadIn({ skin, useTranslate, dropdownFrom: breakpoints.large });
