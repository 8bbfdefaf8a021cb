/*
 * Triggers, changes and switches off a merchant's automatic recharge. Each thunk calls the server
 * and hands back the response, so the caller can look at `ok`. Triggering and deactivating tell
 * the store only after a good response, while a new payment method shows in the store first and is
 * taken back on failure.
 */
import type { ApiAction } from '../../api/ApiAction';
import type { AutorechargePaymentMethod } from '../../constants/payments';
import { createThunk } from '../createThunk';
import {
  AUTORECHARGE_DEACTIVATED,
  AUTORECHARGE_TRIGGERED,
  AUTORECHARGE_UPDATED_OPTIMISTIC,
  INSOLVENCY_ACTIVATED,
} from '../slices/meActions';
import { changeOptimistically } from './changeOptimistically';

/** The merchant owes money. */
export const activateInsolvency = () => ({ type: INSOLVENCY_ACTIVATED });

export const callUpdateAutorecharge = (body: unknown): ApiAction => ({
  API: { body, route: { domain: 'me', name: 'UPDATE_AUTORECHARGE' } },
});

/** Buys the credits of the automatic recharge now. */
export const triggerAutorecharge = createThunk(() => async ({ dispatch }) => {
  // The thunk is observable, so its name stands in the `actions` slice while this call is under
  // way.
  const response = await dispatch({ API: { route: { domain: 'me', name: 'TRIGGER_AUTORECHARGE' } } });
  if (response.ok) await dispatch({ type: AUTORECHARGE_TRIGGERED });
  return response;
})({ name: AUTORECHARGE_TRIGGERED, observable: true });

export const deactivateAutorecharge = createThunk(() => async ({ dispatch }) => {
  // Serves as both request body and action payload, so the server and the store get the same
  // change.
  const none = { autorecharge: null };
  const response = await dispatch(callUpdateAutorecharge(none));
  if (response.ok) await dispatch({ type: AUTORECHARGE_DEACTIVATED, payload: none });
  return response;
})({ name: AUTORECHARGE_DEACTIVATED });

export const updateAutorechargePaymentMethod = createThunk(
  (paymentMethod: AutorechargePaymentMethod) => (store) =>
    changeOptimistically(
      store,
      { type: AUTORECHARGE_UPDATED_OPTIMISTIC, payload: { paymentMethod } },
      callUpdateAutorecharge({ autorecharge: { paymentMethod } }),
    ),
)();
