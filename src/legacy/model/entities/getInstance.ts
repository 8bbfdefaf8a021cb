import { type Map as ImmutableMap, isImmutable, Map as toMap } from 'immutable';
import { setFields } from './toImmutable';

/**
 * What every record of a kind holds from the start: its fields with a default. A model is made from another one by
 * adding to it. Values that don't fit are kept as they came, for the server may know more than this app.
 */
export const BaseModel: ImmutableMap<string, unknown> = toMap();

const identity = (record: object) => record;

/** Makes an entity record of a server's record, which may be plain or immutable. `map` gives a new plain record. */
export const getInstance = <Instance>(
  raw: unknown,
  Model: typeof BaseModel,
  map: (record: never) => object = identity,
): Instance => {
  if (!raw) return BaseModel as Instance;
  const record = isImmutable(raw) ? (raw as typeof BaseModel).toJS() : raw;
  return setFields(Model, map(record as never) as Readonly<Record<string, unknown>>) as Instance;
};
