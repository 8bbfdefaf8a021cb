import { createReducer } from '../createReducer';
import type { Role } from '../roles';
import { AUTH_LOGOUT } from '../sessionActions';

export const ROLE_SET = 'ROLE_SET';

/** The role in which the user acts; empty while nobody has chosen one. */
export const roleReducer = createReducer<Role | ''>('', {
  [ROLE_SET]: (_, { role }: { role: Role | '' }) => role,
  [AUTH_LOGOUT]: () => '',
});
