import { isRight, right } from './either';
import { t } from './t';

/** The first codec that decodes a value decides. */
export const union = <Codecs extends [t.Mixed, t.Mixed, ...t.Mixed[]]>(...codecs: Codecs): t.UnionC<Codecs> =>
  t.union(codecs);

export const nullable = <Codec extends t.Mixed>(codec: Codec): t.UnionC<[Codec, t.NullC]> => union(codec, t.null);

export const optional = <Codec extends t.Mixed>(codec: Codec): t.UnionC<[Codec, t.UndefinedC]> =>
  union(codec, t.undefined);

/** One of a closed set of texts. */
export const oneOf = <const Text extends string>(...texts: Text[]): t.KeyofC<Record<Text, null>> =>
  t.keyof(Object.fromEntries(texts.map((text) => [text, null])) as Record<Text, null>);

/** A union that never fails: a value that no codec knows becomes `fallback`, so that a server may learn new ones. */
export const weakUnion = <Codecs extends readonly t.Mixed[], const Fallback>(codecs: Codecs, fallback: Fallback) => {
  type Value = t.TypeOf<Codecs[number]> | Fallback;
  return new t.Type<Value>(
    `WeakUnion<${codecs.map(({ name }) => name).join(' | ')}>`,
    (value): value is Value => Boolean(value),
    (input) => {
      for (const codec of codecs) {
        const result = codec.decode(input);
        if (isRight(result)) return result;
      }
      return right(fallback);
    },
    (value) => {
      const codec = codecs.find(({ is }) => is(value));
      return codec ? codec.encode(value) : value;
    },
  );
};
