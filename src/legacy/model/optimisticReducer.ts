import { Map as ImmutableMap, type MapOf } from 'immutable';
import type { SliceReducer } from './createReducer';
import type { PlainAction } from './Dispatch';
import { optimisticActions } from './getOptimisticActions';

type Step<State> = {
  action: PlainAction;
  before: State;
  /** Only a begin that still waits for its commit or revert has one. */
  transactionId?: string | undefined;
};

export type Optimistic<State> = MapOf<{
  /** What every reader sees. */
  current: State;
  /** All actions since the oldest pending begin, that one first; empty while nothing is pending. */
  history: ReadonlyArray<Step<State>>;
}>;

const MAX_HISTORY = 100;

const getMark = ({ meta }: PlainAction): { transactionId?: string; type?: string } =>
  (meta as { optimistic?: { transactionId: string; type: string } } | undefined)?.optimistic ?? {};

const fromOldestPending = <State>(history: ReadonlyArray<Step<State>>) => {
  const oldest = history.findIndex(({ transactionId }) => transactionId !== undefined);
  return oldest < 0 ? [] : history.slice(oldest);
};

export const isOptimistic = (value: unknown): value is Optimistic<unknown> =>
  ImmutableMap.isMap(value) && value.has('current') && value.has('history');

/**
 * Lets changes be seen before the server confirms them. Taking one back replays what came after it, so that whatever
 * else happened in the meantime stays.
 */
export const optimisticReducer = <State>(reducer: SliceReducer<State>): SliceReducer<Optimistic<State>> => {
  const start = (state: State | undefined, action: PlainAction) =>
    ImmutableMap({ current: reducer(state, action), history: [] }) as Optimistic<State>;

  const commit = (slice: Optimistic<State>, index: number) => {
    const committed = slice
      .get('history')
      .map((step, at) => (at === index ? { ...step, transactionId: undefined } : step));
    return slice.set('history', fromOldestPending(committed));
  };

  const revert = (slice: Optimistic<State>, index: number, before: State) => {
    const history = slice.get('history');
    let current = before;
    const replayed = history.slice(index + 1).map((step) => {
      const redone = { ...step, before: current };
      current = reducer(current, step.action);
      return redone;
    });
    const remaining = fromOldestPending([...history.slice(0, index), ...replayed]);
    return slice.set('current', current).set('history', remaining);
  };

  return (slice, action) => {
    // A store that was given its first state holds the plain entities.
    if (!isOptimistic(slice)) return start(slice as State | undefined, action);

    const before = slice.get('current');
    const history = slice.get('history');
    const { transactionId, type } = getMark(action);

    if (type === optimisticActions.COMMIT.type || type === optimisticActions.REVERT.type) {
      const index = history.findIndex((step) => step.transactionId === transactionId);
      const begin = history[index];
      // The session may have ended since the begin.
      if (!begin) return slice;
      return type === optimisticActions.COMMIT.type ? commit(slice, index) : revert(slice, index, begin.before);
    }

    const begins = type === optimisticActions.BEGIN.type;
    const next = slice.set('current', reducer(before, action));
    if (!begins && history.length === 0) return next;
    if (history.length === MAX_HISTORY) console.warn('Some optimistic change is neither committed nor reverted.');
    return next.set('history', [...history, { action, before, transactionId: begins ? transactionId : undefined }]);
  };
};
