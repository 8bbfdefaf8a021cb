/*
 * Holds the credit packs as one list, empty at first; `keepEqual` gives the next one from the held
 * list and the payload.
 */
import { List } from 'immutable';
import type { CreditPack } from '../../../api/resources/creditPacks';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

export const CREDIT_PACKS_GOT = 'CREDIT_PACKS_GOT';

type CreditPacks = List<CreditPack>;

/** The packs on sale. */
export const creditPacksReducer = createReducer<CreditPacks>(List(), {
  [CREDIT_PACKS_GOT]: keepEqual<CreditPacks>,
});
