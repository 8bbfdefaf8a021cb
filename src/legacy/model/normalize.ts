type ServerRecord = Readonly<Record<string, unknown>>;

/** One kind of record: where it is stored and what is split off it. */
export type EntitySchema = {
  key: string;
  idAttribute: string;
  nested: Readonly<Record<string, Schema>>;
  /** Changes a record before its nested records leave it. Must give a new record, never the one that came. */
  process?: (record: ServerRecord) => ServerRecord;
};

/** A record of a kind, or `[kind]`: a list of them. */
export type Schema = EntitySchema | readonly [EntitySchema];

export type NormalizedData = {
  entities: Record<string, Record<string, ServerRecord>>;
  /** The id of the top record, or the ids of the list. */
  result: unknown;
};

export const entity = (key: string, options: Partial<Omit<EntitySchema, 'key'>> = {}): EntitySchema => ({
  key,
  idAttribute: 'id',
  nested: {},
  ...options,
});

const isRecord = (value: unknown): value is ServerRecord => typeof value === 'object' && value !== null;

const isList = (schema: Schema): schema is readonly [EntitySchema] => Array.isArray(schema);

/** Ids come from the server: in a table without prototype any of them is an ordinary name. */
const createTable = <Value>(): Record<string, Value> => Object.create(null);

/** Splits nested server records into one flat table per kind; where a record stood, its id remains. */
export const normalize = (payload: unknown, schema: Schema): NormalizedData => {
  const entities = createTable<Record<string, ServerRecord>>();

  const store = (record: ServerRecord, { idAttribute, key, nested, process }: EntitySchema): unknown => {
    const flat: Record<string, unknown> = process ? process(record) : { ...record };
    for (const field in nested) {
      const inner = nested[field];
      if (inner && flat[field]) flat[field] = visit(flat[field], inner);
    }
    entities[key] ??= createTable();
    const table = entities[key];
    const id = String(flat[idAttribute]);
    const known = table[id];
    table[id] = known ? { ...known, ...flat } : flat;
    return flat[idAttribute];
  };

  const visit = (value: unknown, inner: Schema): unknown => {
    const kind = isList(inner) ? inner[0] : inner;
    if (Array.isArray(value)) return value.map((item) => (isRecord(item) ? store(item, kind) : item));
    return isRecord(value) ? store(value, kind) : value;
  };

  return { result: visit(payload, schema), entities };
};
