/*
 * Keeps the part of the state that belongs to the API: which requests are running, what the server
 * last sent, and how many sessions have ended. `startFlight` announces a run, stores a successful
 * answer through the action its caller supplies, and then announces the end. The end of a session
 * empties the stored data but leaves the running ids alone, since their own ends still follow.
 * Data equal to what is stored keeps the old object, so readers that compare by reference see no
 * change.
 */
import { List } from '../collections/immutable';
import { isSame } from '../collections/isSame';
import { combineReducers } from '../primitives/combineReducers';
import type {
  CardResource,
  CountersResource,
  MerchantResource,
  PayPalResource,
  SelfResource,
  WalletResource,
} from './resources';

export const ACTION_STARTED = 'rest-api:ACTION_STARTED';
export const ACTION_ENDED = 'rest-api:ACTION_ENDED';
export const SELF_GOT = 'rest-api:SELF_GOT';
export const MERCHANTS_GOT = 'rest-api:MERCHANTS_GOT';
export const WALLET_GOT = 'rest-api:WALLET_GOT';
export const CARDS_GOT = 'rest-api:CARDS_GOT';
export const COUNTERS_GOT = 'rest-api:COUNTERS_GOT';
export const PAYPAL_GOT = 'rest-api:PAYPAL_GOT';

/** Older screens announce the pause without the prefix. */
const PAUSE_UPDATED = ['UPDATE_PAUSE_DIRECT_REQUEST_STATUS', 'rest-api:UPDATE_PAUSE_DIRECT_REQUEST_STATUS'];
/**
 * Either type both clears the data and raises the count. The two reducers share this list so that
 * they can't disagree on when a session is over.
 */
const SESSION_ENDED = ['GRANT_REVOKED', 'auth:LOGOUT'];

type RestApiAction = { type: string; payload?: unknown };

export const actionStarted = (actionUuid: string) => ({ type: ACTION_STARTED, payload: actionUuid });
export const actionEnded = (actionUuid: string) => ({ type: ACTION_ENDED, payload: actionUuid });

/** The ids of the requests now running, one for each run. */
const actions = (running: List<string> = List(), { payload, type }: RestApiAction): List<string> => {
  // An id may stand in the list more than once, as no check for duplicates is made.
  if (type === ACTION_STARTED) return running.push(payload as string);
  // Removes every entry of the id. If there is none, the same list is returned, so the state
  // doesn't change.
  return type === ACTION_ENDED && running.includes(payload as string)
    ? running.filter((actionUuid) => actionUuid !== payload)
    : running;
};

/** Holds what the server last sent, for as long as the session lasts. */
const resource =
  <Value>(typeOfGot: string) =>
  (stored: Value | null = null, { payload, type }: RestApiAction): Value | null => {
    if (SESSION_ENDED.includes(type)) return null;
    // An equal answer is ignored and the stored object stays. The payload is not checked here, so
    // it has to be decoded before it is dispatched.
    return type === typeOfGot && !isSame(stored, payload) ? (payload as Value) : stored;
  };

/**
 * Kept apart so that `merchants` can pass on to it all that isn't a pause, the end of a session
 * included.
 */
const gotMerchants = resource<List<MerchantResource>>(MERCHANTS_GOT);

const merchants: typeof gotMerchants = (stored = null, action) => {
  if (!PAUSE_UPDATED.includes(action.type)) return gotMerchants(stored, action);
  const { directRequestPauseExpirationDate } = action.payload as { directRequestPauseExpirationDate: string | null };
  // With nothing stored, `?.` gives undefined and the fallback turns it back into null. An empty
  // list stays a list.
  return (
    stored?.map((merchant) => merchant.set('directRequestPauseExpirationDate', directRequestPauseExpirationDate)) ??
    null
  );
};

/** Counts the sessions that have ended: the answer to a question asked in one of them belongs to nobody any more. */
const endedSessions = (count = 0, { type }: RestApiAction): number =>
  SESSION_ENDED.includes(type) ? count + 1 : count;

/**
 * The keys are the names that the selectors below read. `endedSessions` is not emptied with the
 * rest; it only grows.
 */
export const restApiReducer = combineReducers({
  actions,
  self: resource<SelfResource>(SELF_GOT),
  merchants,
  wallet: resource<WalletResource>(WALLET_GOT),
  cards: resource<List<CardResource>>(CARDS_GOT),
  counters: resource<CountersResource>(COUNTERS_GOT),
  paypal: resource<PayPalResource>(PAYPAL_GOT),
  endedSessions,
});

export type RestApiState = ReturnType<typeof restApiReducer>;

/** Any store that mounts the slice. */
export type StateWithRestApi = { get: (slice: 'restApi') => RestApiState };

/**
 * Ids are compared whole: while `GOT:42` is running, asking for `GOT` gives false.
 */
export const isActionPending =
  (actionUuid: string) =>
  (state: StateWithRestApi): boolean =>
    state.get('restApi').get('actions').includes(actionUuid);

/**
 * `startFlight` reads this before and after a request. If the number went from 0 to 1 in between,
 * the answer is dropped and never reaches the next session's data.
 */
export const endedSessionsSelector = (state: StateWithRestApi): number => state.get('restApi').get('endedSessions');
