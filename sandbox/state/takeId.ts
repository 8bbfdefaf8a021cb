import type { State } from '../data/types/state.ts';

/** A number that no entity has yet. */
export function takeId(state: State): number {
  state.nextId += 1;
  return state.nextId;
}
