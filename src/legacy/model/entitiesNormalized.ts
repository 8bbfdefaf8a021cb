export const ENTITIES_NORMALIZED = 'ENTITIES_NORMALIZED';

/** Server records by entity key and id. */
export type EntityTable = Readonly<Record<string, Readonly<Record<string, unknown>>>>;
export type NormalizedEntities = Readonly<Partial<Record<string, EntityTable>>>;

export const entitiesNormalized = (payload: NormalizedEntities) => ({ type: ENTITIES_NORMALIZED, payload });
