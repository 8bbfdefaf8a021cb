import type { Dispatch, PlainAction } from './Dispatch';

/**
 * Gives the answer of a call that confirms an optimistic change. A call that breaks off takes the change back: left without
 * an end, it would stay on the screen and hold on to every later action.
 */
export const revertOnFault = async <Answer>(
  dispatch: Dispatch,
  revert: PlainAction,
  call: Promise<Answer>,
): Promise<Answer> => {
  try {
    return await call;
  } catch (error) {
    await dispatch(revert);
    throw error;
  }
};
