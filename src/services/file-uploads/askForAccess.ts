import { permissions } from '@/device/permissions';
import type { Permission, PermissionStatus } from '@/device/permissions/types';
import { platform } from '@/device/platform';

export type Source = 'camera' | 'library';

const permissionsFor = (source: Source): readonly Permission[] => {
  if (source === 'camera') return ['camera'];
  if (platform.os === 'ios') return ['photo-library', 'photo-library-add-only'];
  // Android 13 has done away with this permission and always refuses it; the library opens without.
  return (platform.apiLevel ?? 0) >= 33 ? [] : ['write-external-storage'];
};

const ask = async (permission: Permission): Promise<PermissionStatus> => {
  const status = await permissions.check(permission);
  return status === 'denied' ? permissions.request(permission) : status;
};

/** Asks the user where that is still possible. A blocked source can only be opened again in the device's settings. */
export const askForAccess = async (source: Source): Promise<{ isAllowed: boolean; isBlocked: boolean }> => {
  const statuses = await Promise.all(permissionsFor(source).map(ask));
  const isOpen = (status: PermissionStatus) => status === 'granted' || (source === 'library' && status === 'limited');
  return { isAllowed: statuses.length === 0 || statuses.some(isOpen), isBlocked: statuses.includes('blocked') };
};
