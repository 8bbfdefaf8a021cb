import { isRight } from '@/services/codecs/either';
import type { t } from '@/services/codecs/t';

type Immutable<Plain> = { toJS(): Plain };

/** For tests: what the store gets for an answer, written plainly. Nothing when the answer is refused. */
export const readAnswer = <Decoded extends Immutable<unknown>, Plain>(
  decoder: t.Decoder<unknown, Decoded>,
  toPayload: (decoded: Decoded) => Immutable<Plain>,
  answer: unknown,
): Plain | undefined => {
  const decoded = decoder.decode(answer);
  return isRight(decoded) ? toPayload(decoded.right).toJS() : undefined;
};
