import { isList, isMap, List, type MapOf, Map as toMap } from '../collections/immutable';
import { isLeft } from './either';
import { t } from './t';

type Plain = Record<string, unknown>;
type Decoded<Props extends t.Props> = { [Name in keyof Props]: t.TypeOf<Props[Name]> };

/** Decodes member after member and gathers the errors of all, so that one report tells of each. */
const memberDecoder = (context: t.Context) => {
  const errors: t.Errors = [];
  return {
    decode: (key: string, codec: t.Mixed, input: unknown): unknown => {
      const result = codec.validate(input, t.appendContext(context, key, codec, input));
      if (!isLeft(result)) return result.right;
      for (const error of result.left) errors.push(error);
      return undefined;
    },
    unlessFailed: <Value>(value: Value): t.Validation<Value> =>
      errors.length > 0 ? t.failures(errors) : t.success(value),
  };
};

/** An immutable list of the elements. */
export const list = <Item extends t.Mixed>(item: Item, name = `List<${item.name}>`) => {
  const array = t.array(item);
  return new t.Type<List<t.TypeOf<Item>>, t.OutputOf<Item>[]>(
    name,
    (value): value is List<t.TypeOf<Item>> => isList(value) && value.every(item.is),
    (input, context) => {
      const items = array.validate(input, context);
      return isLeft(items) ? items : t.success(List(items.right));
    },
    (items) => array.encode(items.toArray()),
  );
};

const mapCodec = <Value extends Plain>(kind: 'map' | 'strict' | 'partial', props: t.Props, name: string) => {
  const codecs = Object.entries(props);
  return new t.Type<MapOf<Value>, Plain>(
    name,
    (value): value is MapOf<Value> =>
      isMap(value) && (kind !== 'map' || codecs.every(([key, codec]) => codec.is(value.get(key)))),
    (input, context) => {
      if (!t.UnknownRecord.is(input)) return t.failure(input, context);
      const members = memberDecoder(context);
      const decoded = toMap(kind === 'strict' ? {} : input).withMutations((map) => {
        for (const [key, codec] of codecs) {
          const isLeftOut = kind === 'partial' && input[key] === undefined;
          const value = isLeftOut ? undefined : members.decode(key, codec, input[key]);
          // An absent member gets no entry, or it would wipe a value when maps are merged.
          if (value === undefined) map.delete(key);
          else map.set(key, value);
        }
      });
      return members.unlessFailed(decoded as unknown as MapOf<Value>);
    },
    (map) =>
      Object.fromEntries(
        codecs.filter(([key]) => map.get(key) !== undefined).map(([key, codec]) => [key, codec.encode(map.get(key))]),
      ),
  );
};

/** An immutable map that also carries the members that the server adds. */
export const map = <Props extends t.Props>(props: Props, name = 'Map') => mapCodec<Decoded<Props>>('map', props, name);

/** An immutable map of the declared members alone. */
export const strict = <Props extends t.Props>(props: Props, name = 'Map') =>
  mapCodec<Decoded<Props>>('strict', props, name);

/** Like `map`, but every member may be missing. */
export const partial = <Props extends t.Props>(props: Props, name = 'Partial') =>
  mapCodec<Partial<Decoded<Props>>>('partial', props, name);

/** An immutable map whose keys aren't known beforehand. */
export const record = <Key extends t.Mixed, Value extends t.Mixed>(
  key: Key,
  value: Value,
  name = `Record<${key.name}, ${value.name}>`,
) => {
  type Decoded = toMap<t.TypeOf<Key>, t.TypeOf<Value>>;
  return new t.Type<Decoded, Plain>(
    name,
    (value): value is Decoded => isMap(value),
    (input, context) => {
      if (!t.UnknownRecord.is(input)) return t.failure(input, context);
      const members = memberDecoder(context);
      const entries = Object.entries(input).map(([name, member]): [unknown, unknown] => [
        members.decode(name, key, name),
        members.decode(name, value, member),
      ]);
      return members.unlessFailed(toMap(entries) as Decoded);
    },
    (map) =>
      Object.fromEntries(map.toArray().map(([name, member]) => [String(key.encode(name)), value.encode(member)])),
  );
};

type Members<Value> = Value extends MapOf<infer Record> ? Record : Value;
type Intersected<Codecs extends readonly t.Mixed[]> = Codecs extends readonly [
  infer First extends t.Mixed,
  ...infer Rest extends t.Mixed[],
]
  ? Members<t.TypeOf<First>> & Intersected<Rest>
  : unknown;

/** One immutable map with the members that all codecs give; later codecs win. */
export const intersection = <Codecs extends [t.Mixed, t.Mixed, ...t.Mixed[]]>(...codecs: Codecs) => {
  type Value = MapOf<Intersected<Codecs> & Plain>;
  return new t.Type<Value, Plain>(
    `(${codecs.map(({ name }) => name).join(' & ')})`,
    (value): value is Value => codecs.every((codec) => codec.is(value)),
    (input, context) => {
      const members = memberDecoder(context);
      const parts = codecs.map((codec, index) => toMap(members.decode(String(index), codec, input) as Plain));
      const raw = t.UnknownRecord.is(input) ? input : {};
      // A codec also carries the members that only another one declares, undecoded: these don't win.
      const merged = toMap<string, unknown>().mergeWith(
        (before, value, key) => (value === raw[key] ? before : value),
        ...parts,
      );
      return members.unlessFailed(merged as unknown as Value);
    },
    (value) => Object.assign({}, ...codecs.map((codec) => codec.encode(value))),
  );
};
