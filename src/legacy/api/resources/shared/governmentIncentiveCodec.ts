import { strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { weakUnion } from '@/services/codecs/unions';

/** What the state pays towards a job. A kind that this version doesn't know mustn't hide the service that has it. */
export const governmentIncentiveCodec = strict({
  name: weakUnion([t.literal('bonus-casa')], 'unknown'),
  percentage: t.number,
  uuid: t.string,
});
