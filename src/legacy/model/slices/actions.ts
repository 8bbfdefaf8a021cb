/*
 * Keeps a list of running operations by name: a start appends the name and an end takes one equal
 * name out again.
 */
import { List } from 'immutable';
import { createReducer } from '../createReducer';

export const THUNK_ACTION_STARTED = 'THUNK_ACTION_STARTED';
export const THUNK_ACTION_ENDED = 'THUNK_ACTION_ENDED';

type Run = { name: string };

export const thunkActionStarted = (name: string) => ({ type: THUNK_ACTION_STARTED, payload: { name } });
export const thunkActionEnded = (name: string) => ({ type: THUNK_ACTION_ENDED, payload: { name } });

/** The names of the observable operations now running, one for each run. */
export const actionsReducer = createReducer(List<string>(), {
  [THUNK_ACTION_STARTED]: (running, { name }: Run) => running.push(name),
  [THUNK_ACTION_ENDED]: (running, { name }: Run) => {
    const first = running.indexOf(name);
    // With a, b, a running, the end of a leaves b, a. The check for a missing name matters because
    // delete(-1) would remove the last entry.
    return first < 0 ? running : running.delete(first);
  },
});
