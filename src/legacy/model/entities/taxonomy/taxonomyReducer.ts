import { type Map as ImmutableMap, List } from 'immutable';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

type Taxonomy = List<ImmutableMap<string, unknown>>;

/** The tree of categories in which a new merchant looks for services. */
export const taxonomyReducer = createReducer<Taxonomy>(List(), {
  TAXONOMY_TREE_GOT: keepEqual<Taxonomy>,
});
