import type { t } from '@/services/codecs/t';
import type { makeGetMerchantPotentialDecoder } from '../../../api/resources/merchantPotential';
import { createReducer } from '../../createReducer';

type MerchantPotential = t.TypeOf<ReturnType<typeof makeGetMerchantPotentialDecoder>>;

/** What a service could bring a merchant around one place; null while nobody knows. */
export const merchantPotentialReducer = createReducer<MerchantPotential | null>(null, {
  MERCHANT_POTENTIAL_GOT: (_, potential?: MerchantPotential) => potential ?? null,
  MERCHANT_POTENTIAL_UNSET: () => null,
});
