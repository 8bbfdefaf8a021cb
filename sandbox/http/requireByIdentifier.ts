import { findByIdentifier } from '../state/find.ts';
import { Refusal } from './Refusal.ts';

/** The entity that a path names by uuid or number, or "not found" as the answer. */
export function requireByIdentifier<Entity extends { id: number; uuid?: string }>(
  entities: readonly Entity[],
  identifier: string | undefined,
): Entity {
  const entity = findByIdentifier(entities, identifier ?? '');
  if (entity === undefined) throw new Refusal(404, `Nothing is called "${identifier}"`);
  return entity;
}
