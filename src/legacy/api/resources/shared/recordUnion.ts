import type { t } from '@/services/codecs/t';
import { union } from '@/services/codecs/unions';
import type { List, MapOf } from '@/services/collections/immutable';

type Fields<Value> = Value extends MapOf<infer Members> ? Members : never;
type Names<Variant> = Variant extends unknown ? keyof Variant : never;
type Values<Variant, Name> = Variant extends unknown ? (Name extends keyof Variant ? Variant[Name] : undefined) : never;

type Items<Value> = Value extends List<infer Item> ? Item : never;

/** Lists of different records are one list. */
type Joined<Value> = [Fields<Items<Value>>] extends [never]
  ? Value
  : List<Merged<Fields<Items<Value>>>> | Extract<Value, undefined>;

type Merged<Variant> = MapOf<{ [Name in Names<Variant>]: Joined<Values<Variant, Name>> }>;

/**
 * The first of several records that fits. Its type is one record in which a field may be missing that not all of them
 * have: TypeScript can't read fields from a choice of maps.
 */
export const recordUnion = <Codecs extends [t.Mixed, t.Mixed, ...t.Mixed[]]>(...codecs: Codecs) =>
  union(...codecs) as unknown as t.Type<Merged<Fields<t.TypeOf<Codecs[number]>>>, unknown>;
