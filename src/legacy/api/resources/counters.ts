import { map } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { defineRoute } from '../defineRoute';

/** The store reads further counters by name, so whatever else the server counts is kept. */
export const makeGetCountersDecoder = () => map({ customerRequestsUnverifiedPhone: t.number });

export const counters = {
  QUERY: defineRoute('GET', 'users/self/counters', { makeDecoder: makeGetCountersDecoder }),
};
