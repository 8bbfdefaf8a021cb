import { List } from 'immutable';
import type { makeGetTagsMapper } from '../../../api/resources/tags';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

type Tags = ReturnType<ReturnType<typeof makeGetTagsMapper>>;

/** The services of the older request maker. */
export const tagsReducer = createReducer<Tags>(List(), {
  TAGS_GOT: keepEqual<Tags>,
});
