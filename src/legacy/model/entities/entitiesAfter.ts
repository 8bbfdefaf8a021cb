/*
 * Folds steps through the entities reducer, each on the state before it. Without steps or a start,
 * the reducer's own initial state is the result.
 */
import type { PlainAction } from '../Dispatch';
import { type EntitiesState, entitiesReducer } from '../entitiesReducer';

type Step = readonly [type: string, payload?: unknown];

/** For tests: the entities after some actions. */
export const entitiesAfter = (steps: readonly Step[], start?: EntitiesState): EntitiesState =>
  steps.reduce<EntitiesState | undefined>(
    (state, [type, payload]) => entitiesReducer(state, { payload, type } as PlainAction),
    start,
  ) ?? entitiesReducer(undefined, { type: '' });
