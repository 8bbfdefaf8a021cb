import { entitiesSelector } from './entitiesSelector';
import type { RootState } from './RootState';

/** The state as a crash report shows it: the entities as the screens saw them, without the way back to older ones. */
export const getStateSnapshot = (state: RootState): Record<string, unknown> => ({
  ...state.toObject(),
  entities: entitiesSelector(state),
});
