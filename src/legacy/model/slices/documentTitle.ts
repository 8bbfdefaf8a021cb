/*
 * Holds a set of text ids for the document title, starting with that of the dashboard.
 */
import { Set as ImmutableSet } from 'immutable';
import { createReducer } from '../createReducer';
import { keepEqual } from '../entities/records';

export const DOCUMENT_TITLE_SET = 'DOCUMENT_TITLE_SET';

export const setDocumentTitle = (values: readonly string[]) => ({ type: DOCUMENT_TITLE_SET, payload: { values } });

/** Ids of the texts that make up the title. */
export const documentTitleReducer = createReducer(ImmutableSet(['global.generic.dashboard']), {
  // The new ids replace the old ones entirely, and repeated ids collapse: a, a, b becomes a, b.
  [DOCUMENT_TITLE_SET]: (titles, { values }: { values: Iterable<string> }) => keepEqual(titles, ImmutableSet(values)),
});
