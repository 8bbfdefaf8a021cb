/*
 * Plays the permission dialogs in tests: `check` reads a status, while `request` settles it and
 * stores the result, so later checks agree.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Permission, PermissionStatus, Permissions } from './types';

/** `answers` is what the user says when asked; what isn't named there is granted. */
export const permissionsFake = settable(() => ({
  statuses: {} as Partial<Record<Permission, PermissionStatus>>,
  answers: {} as Partial<Record<Permission, PermissionStatus>>,
}));

export const permissions: Fake<Permissions> = {
  check: operation(async (permission: Permission) => permissionsFake.statuses[permission] ?? 'denied'),
  request: operation(async (permission: Permission) => {
    const before = permissionsFake.statuses[permission] ?? 'denied';
    // Only "denied" leads to a question; other statuses stay as they are. With nothing set, a
    // request turns "denied" into "granted".
    const after = before === 'denied' ? (permissionsFake.answers[permission] ?? 'granted') : before;
    permissionsFake.statuses[permission] = after;
    return after;
  }),
};
