import type { PlainAction } from './Dispatch';

export type SliceReducer<State> = (state: State | undefined, action: PlainAction) => State;

/**
 * A slice as a table from action type to what the action does. Each case names the type of its payload; every other
 * action gives the same state back.
 */
export const createReducer = <State>(
  initialState: State,
  cases: Readonly<Record<string, (state: State, payload: never) => State>>,
): SliceReducer<State> => {
  const table = new Map(Object.entries(cases));
  return (state = initialState, { type, payload }) => {
    const handle = table.get(type);
    return handle ? handle(state, payload as never) : state;
  };
};
