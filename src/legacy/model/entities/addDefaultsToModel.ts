import type { Map as ImmutableMap } from 'immutable';
import { deepMerge } from '../deepMerge';
import { toImmutable } from './toImmutable';

/** Fills what a record, plain or immutable, doesn't hold. */
export const addDefaultsToModel = <Defaults extends ImmutableMap<string, unknown>>({
  defaults,
  model,
}: {
  defaults: Defaults;
  model: unknown;
}): Defaults => deepMerge(defaults, toImmutable(model));
