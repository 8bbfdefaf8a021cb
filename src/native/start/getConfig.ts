/*
 * Requests the configuration without authentication and stores it only if the response is ok. A
 * failed response is returned too, so callers must check ok themselves.
 */
import { createThunk } from '@/legacy/model/createThunk';
import { CONFIG_GOT } from '@/legacy/model/slices/config';

/** Loads the remote configuration. */
export const getConfig = createThunk(() => async ({ dispatch }) => {
  const response = await dispatch({ API: { auth: false, route: { domain: 'configs', name: 'GET_CONFIG' } } });
  if (response.ok) await dispatch({ type: CONFIG_GOT, payload: response.payload });
  return response;
})({ name: CONFIG_GOT, observable: true });
