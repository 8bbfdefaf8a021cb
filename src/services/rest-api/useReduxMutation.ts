import { useState } from 'react';
import type { Action } from 'redux';
import { isLeft } from '../codecs/either';
import { useSelector, useStore } from '../primitives/store';
import type { ApiError } from './ApiError';
import type { ApiResult } from './flights';
import {
  actionEnded,
  actionStarted,
  endedSessionsSelector,
  isActionPending,
  type StateWithRestApi,
} from './restApiReducer';
import type { MutationCallbacks, Mutator } from './useMutation';

type Settings<Args extends unknown[], Data> = MutationCallbacks<Data> & {
  mutationUuid: string;
  mutator: Mutator<Args, Data>;
  /** Makes the action that brings the answer into the store. */
  updater?: (data: Data) => Action;
};

/** A change on the server that every screen can see running, by its id. The trigger gives a task that runs when called. */
export const useReduxMutation = <Args extends unknown[], Data>(settings: Settings<Args, Data>) => {
  const { mutationUuid, mutator, onError, onSettled, onSuccess, updater } = settings;
  const { dispatch, getState } = useStore<StateWithRestApi>();
  const loading = useSelector(isActionPending(mutationUuid));
  const [error, setError] = useState<ApiError | null>(null);

  const trigger =
    (...args: Args) =>
    async (): Promise<ApiResult<Data>> => {
      const session = endedSessionsSelector(getState());
      dispatch(actionStarted(mutationUuid));
      const result = await mutator(...args)();
      if (isLeft(result)) {
        setError(result.left);
        onError?.(result.left);
      } else {
        onSuccess?.(result.right);
        // The next user must not see what the former one has changed.
        if (updater && endedSessionsSelector(getState()) === session) dispatch(updater(result.right.data));
      }
      onSettled?.();
      dispatch(actionEnded(mutationUuid));
      return result;
    };

  return [{ error, loading }, trigger] as const;
};
