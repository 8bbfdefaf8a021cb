/*
 * Holds one merchant potential at a time: a new answer takes the place of the last, and unsetting
 * it goes back to null.
 */
import type { t } from '@/services/codecs/t';
import type { makeGetMerchantPotentialDecoder } from '../../../api/resources/merchantPotential';
import { createReducer } from '../../createReducer';
import { keepEqual } from '../records';

export const MERCHANT_POTENTIAL_GOT = 'MERCHANT_POTENTIAL_GOT';
export const MERCHANT_POTENTIAL_UNSET = 'MERCHANT_POTENTIAL_UNSET';

type MerchantPotential = t.TypeOf<ReturnType<typeof makeGetMerchantPotentialDecoder>>;

/** What a service could bring a merchant around one place; null while nobody knows. */
export const merchantPotentialReducer = createReducer<MerchantPotential | null>(null, {
  // An action without a potential ends as null too, so undefined never gets into the state.
  [MERCHANT_POTENTIAL_GOT]: (held, potential?: MerchantPotential) => keepEqual(held, potential ?? null),
  [MERCHANT_POTENTIAL_UNSET]: () => null,
});
