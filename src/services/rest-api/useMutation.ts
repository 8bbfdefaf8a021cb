/*
 * Follows one caller's change on the server in component state. The trigger marks it as loading
 * and builds the request; the task it returns sends the request, stores the data or the error,
 * calls back and ends the loading.
 */
import { useState } from 'react';
import { isLeft } from '../codecs/either';
import type { ApiError } from './ApiError';
import type { ApiResult } from './flights';
import type { ResponseRecord } from './request';

export type Mutator<Args extends unknown[], Data> = (...args: Args) => () => Promise<ApiResult<Data>>;

export type MutationCallbacks<Data> = {
  onError?: (error: ApiError) => void;
  onSettled?: () => void;
  onSuccess?: (response: ResponseRecord<Data>) => void;
};

type MutationState<Data> = { data: Data | null; error: ApiError | null; loading: boolean };

/** A change on the server, whose state this caller alone sees. The trigger gives a task that runs when called. */
export const useMutation = <Args extends unknown[], Data>(
  mutator: Mutator<Args, Data>,
  { onError, onSettled, onSuccess }: MutationCallbacks<Data> = {},
) => {
  const [state, setState] = useState<MutationState<Data>>({ data: null, error: null, loading: false });
  // Merges into the latest state, so a task from an earlier render doesn't overwrite what has
  // changed since.
  const update = (change: Partial<MutationState<Data>>) => setState((before) => ({ ...before, ...change }));

  const trigger = (...args: Args) => {
    // Loading starts before the task runs and ends only in the task, so whoever calls the trigger
    // has to run what it returns.
    update({ loading: true });
    const request = mutator(...args);
    return async (): Promise<ApiResult<Data>> => {
      const result = await request();
      if (isLeft(result)) {
        update({ error: result.left });
        onError?.(result.left);
      } else {
        update({ data: result.right.data });
        onSuccess?.(result.right);
      }
      onSettled?.();
      update({ loading: false });
      return result;
    };
  };

  return [state, trigger] as const;
};
