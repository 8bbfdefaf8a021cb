import type { RootState } from './RootState';
import type { Role } from './roles';

/** Empty while the user has no role yet. */
export const roleSelector =
  () =>
  (state: RootState): Role | '' =>
    state.get('role');
