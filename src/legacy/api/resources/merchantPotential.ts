import { map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf } from '@/services/codecs/unions';
import { defineRoute } from '../defineRoute';

/** What a service earns around a place, or how much it is asked for there. */
export const makeGetMerchantPotentialDecoder = () =>
  map({ location: t.string, service: t.string, type: oneOf('demand', 'earning'), value: t.number });

export const merchantPotential = {
  QUERY: defineRoute('GET', 'merchant-potential', { makeDecoder: makeGetMerchantPotentialDecoder }),
};
