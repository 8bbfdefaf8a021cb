import { type Map as ImmutableMap, List } from 'immutable';
import { createReducer } from '../../createReducer';

type CreditPacks = List<ImmutableMap<string, unknown>>;

/** The packs on sale. */
export const creditPacksReducer = createReducer<CreditPacks>(List(), {
  CREDIT_PACKS_GOT: (_, packs: CreditPacks) => packs,
});
