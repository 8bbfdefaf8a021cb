import { endedSessionsSelector } from '@/services/rest-api/restApiReducer';
import { createThunk } from '../createThunk';
import type { StoreApi } from '../Dispatch';
import { entitySchemas } from './entitySchemas';

const CUSTOMER_REQUEST_GOT = 'CUSTOMER_REQUEST_GOT';

/** What a screen may want of the answer itself; all else comes from the store. */
type ReceivedRequest = {
  quotes?: ReadonlyArray<{ merchant?: { uuid?: string } | null }> | null;
  /** Uuids of the merchants whom the customer picked. */
  selectedMerchants?: readonly string[] | null;
};

export const getRequestThunk =
  ({ requestId }: { requestId: string }) =>
  async ({ dispatch, getState }: StoreApi) => {
    const session = endedSessionsSelector(getState());
    const response = await dispatch<ReceivedRequest>({
      API: { route: { domain: 'customerRequests', name: 'GET', params: { requestId } } },
    });
    // The customer may have logged out meanwhile.
    if (!response.ok || endedSessionsSelector(getState()) !== session) return response;

    await dispatch({ type: CUSTOMER_REQUEST_GOT });
    const meta = { schema: entitySchemas.customerRequests };
    await dispatch({ NORMALIZE_ENTITIES: { meta, payload: [response.payload] } });
    return response;
  };

/** Loads one of the customer's requests with its quotes, their merchants and their messages. */
export const getRequest = createThunk(getRequestThunk)({ name: CUSTOMER_REQUEST_GOT });
