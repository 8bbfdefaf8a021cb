import { useCallback, useEffect, useRef, useState } from 'react';
import type { Action } from 'redux';
import { isLeft } from '../codecs/either';
import { useSelector, useStore } from '../primitives/store';
import type { ApiError } from './ApiError';
import { type ApiResult, getFlight, startFlight } from './flights';
import { useApiBaseUrl } from './RestApiLocalizationProvider';
import type { StateWithRestApi } from './restApiReducer';

export type FetcherOptions = { apiBaseUrl: string; apiToken: string; signal: AbortSignal | undefined };

/** Its identity says what is fetched: a new function aborts the running request and fetches anew. */
export type Fetcher<Data> = (options: FetcherOptions) => () => Promise<ApiResult<Data>>;

export type ApiFailure = { endpoint: string; error: ApiError; method: string };

type Settings<State, Data, Resource> = {
  /** Makes the action that stores the fetched data. */
  actionCreator: (data: Data) => Action;
  actionUuid: string;
  apiToken: string;
  /** For reports of failures alone. */
  endpoint: string;
  fetcher: Fetcher<Data>;
  /** Called after each request that this caller has started. */
  onCompleted?: () => void;
  onError?: (failure: ApiFailure) => void;
  selector: (state: State) => Resource;
  shouldFetch?: (seen: { error: Error | null; resource: Resource }) => boolean;
};

const isMissing = ({ error, resource }: { error: Error | null; resource: unknown }) =>
  !error && (resource === null || resource === undefined);

/**
 * Reads a server's resource from the store and fetches it when it isn't there. In the whole app one request runs for an
 * action id; who comes later takes part in it.
 */
export const useResource = <State extends StateWithRestApi, Data, Resource>(
  settings: Settings<State, Data, Resource>,
) => {
  const { actionUuid, apiToken, endpoint, fetcher, selector, shouldFetch = isMissing } = settings;
  const apiBaseUrl = useApiBaseUrl();
  const store = useStore<State>();
  const resource = useSelector(selector);
  const [error, setError] = useState<Error | null>(null);

  // New callbacks alone don't restart a request.
  const latest = useRef(settings);
  useEffect(() => {
    latest.current = settings;
  });

  /** Tells whether this caller has had an answer of its own. */
  const fetchOnce = useCallback(
    async (signal?: AbortSignal): Promise<boolean> => {
      const joined = getFlight(actionUuid);
      const outcome = await (joined ??
        startFlight({
          actionCreator: latest.current.actionCreator,
          actionUuid,
          onCompleted: () => latest.current.onCompleted?.(),
          request: () => fetcher({ apiBaseUrl, apiToken, signal })(),
          signal,
          store,
        }));
      // The signal ends as soon as the resource changes. The answer that has changed it counts all the same.
      if (outcome === 'aborted' || (joined && signal?.aborted)) return false;
      setError(isLeft(outcome) ? outcome.left.error : null);
      if (isLeft(outcome)) latest.current.onError?.({ endpoint, error: outcome.left, method: 'GET' });
      return isLeft(outcome) || !joined;
    },
    [actionUuid, apiBaseUrl, apiToken, endpoint, fetcher, store],
  );

  const refresh = useCallback(
    async (signal?: AbortSignal): Promise<void> => {
      await fetchOnce(signal);
    },
    [fetchOnce],
  );

  const isWanted = shouldFetch({ error, resource });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another resource asks anew, even if the answer is the same.
  useEffect(() => {
    if (!isWanted) return;
    const abortion = new AbortController();
    const isStillWanted = () => {
      const { selector, shouldFetch = isMissing } = latest.current;
      return !abortion.signal.aborted && shouldFetch({ error, resource: selector(store.getState()) });
    };
    const fetchUntilAnswered = async () => {
      // The request of another caller may have been aborted, or meant for another record under the same id.
      while (!(await fetchOnce(abortion.signal)) && isStillWanted());
    };
    fetchUntilAnswered();
    return () => abortion.abort();
  }, [error, fetchOnce, isWanted, resource, store]);

  return { error, refresh, resource };
};
