import { endedSessionsSelector } from '@/services/rest-api/restApiReducer';
import { createThunk } from '../../model/createThunk';
import { COUNTERS_GOT } from '../../model/slices/counters';

/** Loads how much waits for the user unread. */
export const getCounters = createThunk(() => async ({ dispatch, getState }) => {
  const session = endedSessionsSelector(getState());
  const response = await dispatch({ API: { route: { domain: 'counters', name: 'QUERY' } } });
  // The user may have logged out meanwhile.
  if (response.ok && endedSessionsSelector(getState()) === session) {
    await dispatch({ type: COUNTERS_GOT, payload: response.payload });
  }
  return response;
})({ name: COUNTERS_GOT, observable: true });
