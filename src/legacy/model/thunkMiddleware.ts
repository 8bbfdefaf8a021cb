import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { isThunk, type ThunkDescriptor } from './createThunk';
import type { Middleware, StoreApi } from './Dispatch';
import { errorLevels, errorScopes } from './errorVocabulary';
import { getStateSnapshot } from './getStateSnapshot';
import { thunkActionEnded, thunkActionStarted } from './slices/actions';

const run = async ({ name, observable, params, thunk }: ThunkDescriptor, store: StoreApi): Promise<unknown> => {
  const state = store.getState();
  if (observable) await store.dispatch(thunkActionStarted(name));
  try {
    // `createThunk` saw to it that these are the operation's own parameters.
    return await thunk(...(params as never[]))(store);
  } catch (error) {
    captureSentryException({
      error,
      options: {
        extra: { action: name, state: getStateSnapshot(state) },
        fingerprint: ['actions', name],
        level: errorLevels.ERROR,
        tags: { scope: errorScopes.STORE },
      },
    });
    throw error;
  } finally {
    if (observable) await store.dispatch(thunkActionEnded(name));
  }
};

/** Runs the operations, and lists the observable ones in the `actions` slice for as long as they run. */
export const thunkMiddleware: Middleware = (store) => (next) => (action) =>
  isThunk(action) ? run(action, store) : next(action);
