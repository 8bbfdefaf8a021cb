/*
 * Holds a list that starts empty. `keepEqual` is itself the handler and receives the held list and
 * the payload directly.
 */
import { List } from 'immutable';
import type { makeGetTagsMapper } from '../../../api/resources/tags';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

export const TAGS_GOT = 'TAGS_GOT';

type Tags = ReturnType<ReturnType<typeof makeGetTagsMapper>>;

/** The services of the older request maker. */
export const tagsReducer = createReducer<Tags>(List(), {
  [TAGS_GOT]: keepEqual<Tags>,
});
