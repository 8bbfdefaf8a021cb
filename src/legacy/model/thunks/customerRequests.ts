/*
 * Changes a customer's requests on the server and tells the store about it. `callUpdateRequest` is
 * the shared call for updates and leaves the store alone; the thunks for the phone and the hire
 * flow wrap it and dispatch their own action after a good response. A deletion goes the other way
 * round, first the store and then the server. `deactivateHiredFlow` is the one thunk that calls no
 * server.
 */
import { now } from '../../utils/date';
import { createThunk } from '../createThunk';
import * as types from '../entities/requests/requestActions';
import { changeOptimistically } from './changeOptimistically';

export const deleteRequest = createThunk((id: string, body: unknown) => async (store) => {
  // `statusChangedAt` is set on this side before the call, not taken from the response, and the
  // revert takes it back with the rest.
  const response = await changeOptimistically(
    store,
    { type: types.CUSTOMER_REQUEST_DELETED_OPTIMISTIC, payload: { id, statusChangedAt: now() } },
    { API: { body, route: { domain: 'customerRequests', name: 'DELETE', params: { requestId: id } } } },
  );
  // The optimistic change is committed by now. This action has no payload, so it marks the success
  // without naming the request.
  if (response.ok) await store.dispatch({ type: types.CUSTOMER_REQUEST_DELETED });
  return response;
})();

type Update = { id: string; updates: unknown };

/** Changes the request on the server alone. */
export const callUpdateRequest = createThunk(
  ({ id, updates }: Update) =>
    ({ dispatch }) =>
      dispatch({
        API: { body: updates, route: { domain: 'customerRequests', name: 'UPDATE', params: { requestId: id } } },
      }),
)();

export const updateRequestPhone = createThunk(
  ({ id, number }: { id: string; number: string }) =>
    async ({ dispatch }) => {
      const response = await dispatch(callUpdateRequest({ id, updates: { phone: { number } } }));
      if (response.ok) {
        // The store gets the phone as the server returned it, not the number that was passed in.
        // With no payload in the response, `phone` is undefined and the action is still
        // dispatched.
        const { phone } = (response.payload ?? {}) as Omit<types.RequestPhoneUpdated, 'id'>;
        await dispatch({ type: types.CUSTOMER_REQUEST_PHONE_UPDATED, payload: { id, phone } });
      }
      return response;
    },
)();

/** The hire flow asks a customer now and then whether a merchant was hired. */
const updateHiredFlow = (hiredFlow: { snoozed: true } | { triggerAt: null }) =>
  createThunk((id: string) => async ({ dispatch }) => {
    // One object is both the call's parameter and the action's payload, so the store gets exactly
    // the updates that the server was sent.
    const update: Update = { id, updates: { hiredFlow } };
    const response = await dispatch(callUpdateRequest(update));
    if (response.ok) await dispatch({ type: types.CUSTOMER_REQUEST_UPDATED, payload: update });
    return response;
  })();

/**
 * The flow's change is fixed when the module loads; the request's id comes with each call.
 */
export const endRequestHiredFlow = updateHiredFlow({ triggerAt: null });
export const snoozeRequestInHiredFlow = updateHiredFlow({ snoozed: true });

/** Stops the questions until the next start. */
export const deactivateHiredFlow = createThunk((id: string) => async ({ dispatch }) => {
  // The same update as in `endRequestHiredFlow`, but for the store alone. The thunk returns this
  // action and not a response, so a caller has no `ok` to check.
  const action = { type: types.CUSTOMER_REQUEST_UPDATED, payload: { id, updates: { hiredFlow: { triggerAt: null } } } };
  await dispatch(action);
  return action;
})();

/**
 * Takes the request record and reads just its id, whereas `addNoHireDetails` takes the id itself.
 */
export const addHireDetails = createThunk(
  (request: { get(name: 'id'): string }, body: unknown) =>
    async ({ dispatch }) => {
      const params = { requestId: request.get('id') };
      const response = await dispatch({
        API: { body, route: { domain: 'customerRequests', name: 'ADD_HIRE_DETAILS', params } },
      });
      // Without a payload, the action tells that details were added but not to which request.
      if (response.ok) await dispatch({ type: types.CUSTOMER_HIRE_DETAILS_ADDED });
      return response;
    },
)();

export const addNoHireDetails = createThunk(
  ({ body, requestId }: { body: unknown; requestId: string }) =>
    async ({ dispatch }) => {
      const response = await dispatch({
        API: { body, route: { domain: 'customerRequests', name: 'ADD_NO_HIRE_DETAILS', params: { requestId } } },
      });
      if (response.ok) await dispatch({ type: types.CUSTOMER_NO_HIRE_DETAILS_ADDED });
      return response;
    },
)();
