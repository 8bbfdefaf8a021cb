import type { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../../createReducer';

type MerchantPotential = ImmutableMap<string, unknown>;

/** What a service could bring a merchant around one place; null while nobody knows. */
export const merchantPotentialReducer = createReducer<MerchantPotential | null>(null, {
  MERCHANT_POTENTIAL_GOT: (_, potential?: MerchantPotential) => potential ?? null,
  MERCHANT_POTENTIAL_UNSET: () => null,
});
