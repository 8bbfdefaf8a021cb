import type { MapOf } from '../collections/immutable';
import { isRight, right } from './either';
import { t } from './t';

type AllOf<Union> = (Union extends unknown ? (value: Union) => void : never) extends (value: infer All) => void
  ? All
  : never;

/**
 * One of several values. Of a choice of maps TypeScript reads no member, not even one that all of them have, unless each
 * map names its members one by one. A guard tells which map it is: `(question): question is EmailQuestion => …`.
 */
type OneOf<Value> =
  Value extends MapOf<infer Members>
    ? Value & { get: AllOf<{ [Name in keyof Members]-?: (name: Name) => Members[Name] }[keyof Members]> }
    : Value;

/** The first codec that decodes a value decides. */
export const union = <Codecs extends [t.Mixed, t.Mixed, ...t.Mixed[]]>(...codecs: Codecs) =>
  t.union(codecs) as unknown as t.Type<OneOf<t.TypeOf<Codecs[number]>>, t.OutputOf<Codecs[number]>>;

export const nullable = <Codec extends t.Mixed>(codec: Codec): t.UnionC<[Codec, t.NullC]> => t.union([codec, t.null]);

export const optional = <Codec extends t.Mixed>(codec: Codec): t.UnionC<[Codec, t.UndefinedC]> =>
  t.union([codec, t.undefined]);

/** One of a closed set of texts. */
export const oneOf = <const Text extends string>(...texts: Text[]): t.KeyofC<Record<Text, null>> =>
  t.keyof(Object.fromEntries(texts.map((text) => [text, null])) as Record<Text, null>);

/** A union that never fails: a value that no codec knows becomes `fallback`, so that a server may learn new ones. */
export const weakUnion = <Codecs extends readonly t.Mixed[], const Fallback>(codecs: Codecs, fallback: Fallback) => {
  type Value = OneOf<t.TypeOf<Codecs[number]>> | Fallback;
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
