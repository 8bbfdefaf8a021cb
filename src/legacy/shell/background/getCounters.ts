/*
 * Queries the user's counters and stores them if the request succeeds; a failed response leaves
 * the store alone and still reaches the caller.
 */
import { createThunk } from '../../model/createThunk';
import { COUNTERS_GOT } from '../../model/slices/counters';

/** Loads how much waits for the user unread. */
export const getCounters = createThunk(() => async ({ dispatch }) => {
  const response = await dispatch({ API: { route: { domain: 'counters', name: 'QUERY' } } });
  if (response.ok) await dispatch({ type: COUNTERS_GOT, payload: response.payload });
  return response;
})({ name: COUNTERS_GOT, observable: true });
