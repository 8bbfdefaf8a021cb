import { type MapOf, Map as toMap } from 'immutable';
import type { Action, Reducer, UnknownAction } from 'redux';

/** One reducer whose state is an immutable map of the slices; the same map as long as no slice changes. */
export const combineReducers =
  <State extends Record<string, unknown>, Handled extends Action = UnknownAction>(
    reducers: {
      [Name in keyof State]: Reducer<State[Name], Handled>;
    },
  ): Reducer<MapOf<State>, Handled> =>
  (state = toMap() as MapOf<State>, action) =>
    state.withMutations((slices) => {
      for (const name in reducers) {
        const slice = reducers[name](state.get(name), action);
        if (slice === undefined) throw new Error(`The reducer of "${name}" gave nothing for "${action.type}".`);
        slices.set(name, slice);
      }
    });
