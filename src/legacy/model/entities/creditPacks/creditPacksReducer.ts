import { List } from 'immutable';
import type { CreditPack } from '../../../api/resources/creditPacks';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

type CreditPacks = List<CreditPack>;

/** The packs on sale. */
export const creditPacksReducer = createReducer<CreditPacks>(List(), {
  CREDIT_PACKS_GOT: keepEqual<CreditPacks>,
});
