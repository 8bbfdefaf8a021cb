/*
 * Builds the Redux store and puts the middlewares in front of its `dispatch`. An action enters at
 * the first middleware, passes from link to link and, unless one of them stops it, ends in Redux's
 * own `dispatch`, which runs the reducers.
 */
import { fromJS } from 'immutable';
import { legacy_createStore } from 'redux';
import { storeInspector } from '@/device/store-inspector';
import { weAreInDevelopment } from '../environment/environment';
import type { Dispatch, StoreApi } from './Dispatch';
import { optimisticActions } from './getOptimisticActions';
import { middlewares } from './middlewares';
import type { RootState } from './RootState';
import { rootReducer } from './rootReducer';
import { THUNK_ACTION_ENDED, THUNK_ACTION_STARTED } from './slices/actions';

export type LegacyStore = StoreApi & { subscribe: (listener: () => void) => () => void };

type Options = {
  /** The store's name in the developer tool. */
  appName: string;
  /** Plain data; slices that it leaves out start as always. */
  initialState?: Readonly<Record<string, unknown>>;
  /** Whether the end of a session empties the entities and the counters. */
  reset?: boolean;
};

const bookkeeping = [
  optimisticActions.COMMIT.name,
  optimisticActions.REVERT.name,
  THUNK_ACTION_ENDED,
  THUNK_ACTION_STARTED,
];

export const createStore = ({ appName, initialState = {}, reset = true }: Options): LegacyStore => {
  const inspector = weAreInDevelopment ? storeInspector.connect(appName, bookkeeping) : null;
  const { dispatch, getState, subscribe } = legacy_createStore(
    rootReducer({ reset }),
    fromJS(initialState) as unknown as RootState,
    inspector ?? undefined,
  );

  // `send` is looked up only when an action comes, so a middleware must not dispatch while it is
  // being set up. What it dispatches later passes through the whole chain again.
  const store: StoreApi = { dispatch: ((action: unknown) => send(action)) as Dispatch, getState };
  // Built from the last link backwards: middlewares a and b give a(b(dispatch)), so a sees the
  // action first.
  const send = middlewares
    .map((middleware) => middleware(store))
    .reduceRight<(action: unknown) => unknown>((next, link) => link(next), dispatch as (action: unknown) => unknown);

  return { ...store, subscribe };
};
