import { createReducer } from '../createReducer';
import type { Role } from '../roles';

export const ROLE_SET = 'ROLE_SET';

/** The role in which the user acts; empty until one is chosen. */
export const roleReducer = createReducer<Role | ''>('', {
  [ROLE_SET]: (_, { role }: { role: Role }) => role,
});
