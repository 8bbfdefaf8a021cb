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
  async ({ dispatch }: StoreApi) => {
    const response = await dispatch<ReceivedRequest>({
      API: { route: { domain: 'customerRequests', name: 'GET', params: { requestId } } },
    });
    if (!response.ok) return response;

    await dispatch({ type: CUSTOMER_REQUEST_GOT });
    const meta = { schema: entitySchemas.customerRequests };
    await dispatch({ NORMALIZE_ENTITIES: { meta, payload: [response.payload] } });
    return response;
  };

/** Loads one of the customer's requests with its quotes, their merchants and their messages. */
export const getRequest = createThunk(getRequestThunk)({ name: CUSTOMER_REQUEST_GOT });
