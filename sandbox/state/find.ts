type Identified = { id: number; uuid?: string };

/** Paths name an entity by its uuid or by its number. */
export const findByIdentifier = <Entity extends Identified>(entities: readonly Entity[], identifier: string) =>
  entities.find(({ id, uuid }) => identifier === uuid || identifier === String(id));

/** The entity that another one refers to; a missing one is a fault of the server's data. */
export function related<Entity extends { id: number }>(entities: readonly Entity[], id: number): Entity {
  const entity = entities.find((candidate) => candidate.id === id);
  if (entity === undefined) throw new Error(`An entity refers to ${id}, which doesn't exist`);
  return entity;
}
