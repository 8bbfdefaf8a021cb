import type { Action, Store } from 'redux';
import { type Either, isRight } from '../codecs/either';
import type { ApiError } from './ApiError';
import type { ResponseRecord } from './request';
import { actionEnded, actionStarted, endedSessionsSelector, type StateWithRestApi } from './restApiReducer';

export type ApiResult<Data> = Either<ApiError, ResponseRecord<Data>>;

/** An aborted request tells nothing: nobody wants its answer, or the session that asked has ended. */
export type Outcome = ApiResult<unknown> | 'aborted';

type Flight<Data> = {
  actionCreator: (data: Data) => Action;
  actionUuid: string;
  onCompleted: () => void;
  request: () => Promise<ApiResult<Data>>;
  signal: AbortSignal | undefined;
  store: Pick<Store<StateWithRestApi>, 'dispatch' | 'getState'>;
};

const flights = new Map<string, Promise<Outcome>>();

/** The request now running for an action id, whoever started it. */
export const getFlight = (actionUuid: string): Promise<Outcome> | undefined => flights.get(actionUuid);

/** Sends a request and stores what it brings. */
export const startFlight = <Data>(settings: Flight<Data>): Promise<Outcome> => {
  const { actionCreator, actionUuid, onCompleted, request, signal, store } = settings;
  const session = endedSessionsSelector(store.getState());
  let isRunning = true;

  const end = () => {
    if (!isRunning) return;
    isRunning = false;
    if (flights.get(actionUuid) === flight) flights.delete(actionUuid);
    store.dispatch(actionEnded(actionUuid));
    onCompleted();
  };

  const run = async (): Promise<Outcome> => {
    try {
      const result = await request();
      if (signal?.aborted || endedSessionsSelector(store.getState()) !== session) return 'aborted';
      if (isRight(result)) store.dispatch(actionCreator(result.right.data));
      return result;
    } finally {
      end();
    }
  };

  // An abort ends the request at once: whoever asks next sends a new one in place of waiting for this.
  const abortion = new Promise<Outcome>((resolve) => {
    signal?.addEventListener('abort', () => {
      if (!isRunning) return;
      end();
      resolve('aborted');
    });
  });

  store.dispatch(actionStarted(actionUuid));
  const flight = Promise.race([Promise.resolve().then(run), abortion]);
  flights.set(actionUuid, flight);
  return flight;
};
