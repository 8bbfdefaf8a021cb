import type { ApiAction } from '../../api/ApiAction';
import type { ApiResponse } from '../../api/ApiResponse';
import type { PlainAction, StoreApi } from '../Dispatch';
import { getOptimisticActions } from '../getOptimisticActions';
import { revertOnFault } from '../revertOnFault';

/** Shows a change before the server has agreed, and takes it back when it doesn't. */
export const changeOptimistically = async (
  { dispatch }: StoreApi,
  action: PlainAction,
  call: ApiAction,
): Promise<ApiResponse> => {
  const { begin, commit, revert } = getOptimisticActions({ action });
  await dispatch(begin);
  const response = await revertOnFault(dispatch, revert, dispatch(call));
  await dispatch(response.ok ? commit : revert);
  return response;
};
