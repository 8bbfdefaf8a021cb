import { createThunk } from '../model/createThunk';
import { actions, DOMAIN } from './activitiesRoute';

export const EVENT_EMITTED = 'EVENT_EMITTED';

type Activity = {
  name: string;
  /** What it was done to. */
  subjectId?: string | number | null;
};

/** Tells the marketplace of an activity. Nobody learns whether that worked. */
export const emitEvent = createThunk(({ name, subjectId }: Activity) => async ({ dispatch }) => {
  const body = subjectId ? { context: { subjectId }, name } : { name };
  await dispatch({ API: { body, route: { domain: DOMAIN, name: actions.EMIT } } });
  await dispatch({ type: EVENT_EMITTED });
})({ name: EVENT_EMITTED });
