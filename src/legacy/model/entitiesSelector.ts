import type { EntitiesState } from './entitiesReducer';
import { isOptimistic } from './optimisticReducer';
import type { RootState } from './RootState';

/** The only way to read the entities: their slice also holds what is needed to take changes back. */
export const entitiesSelector = (state: RootState): EntitiesState => {
  const entities: unknown = state.get('entities');
  return (isOptimistic(entities) ? entities.get('current') : entities) as EntitiesState;
};
