import { type Map as ImmutableMap, List } from 'immutable';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

type Tags = List<ImmutableMap<string, unknown>>;

/** The services of the older request maker. */
export const tagsReducer = createReducer<Tags>(List(), {
  TAGS_GOT: keepEqual<Tags>,
});
