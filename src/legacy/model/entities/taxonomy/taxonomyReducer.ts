import { List } from 'immutable';
import type { makeGetTaxonomyTreeMapper } from '../../../api/resources/taxonomy';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

export const TAXONOMY_TREE_GOT = 'TAXONOMY_TREE_GOT';

type Taxonomy = ReturnType<ReturnType<typeof makeGetTaxonomyTreeMapper>>;

/** The tree of categories in which a new merchant looks for services. */
export const taxonomyReducer = createReducer<Taxonomy>(List(), {
  [TAXONOMY_TREE_GOT]: keepEqual<Taxonomy>,
});
