/*
 * Answers for all permissions through one table, `accesses`. Camera and photo library go to
 * expo-image-picker, whose responses `statusOf` reduces to a single status; writing to external
 * storage has a module of its own.
 */
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import type { Permission, PermissionStatus, Permissions } from './types';
import { writeExternalStorage } from './writeExternalStorage';

const statusOf = ({ accessPrivileges, canAskAgain, granted }: MediaLibraryPermissionResponse): PermissionStatus => {
  // Comes before `granted`, which can be true as well and would hide that the user shares only
  // some pictures. Camera responses carry no such field and pass on.
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  // A permission that was not asked for yet also counts as denied, since it can still be asked
  // for.
  return canAskAgain ? 'denied' : 'blocked';
};

type Access = { check(): Promise<PermissionStatus>; request(): Promise<PermissionStatus> };

const accesses: Record<Permission, Access> = {
  camera: {
    check: async () => statusOf(await getCameraPermissionsAsync()),
    request: async () => statusOf(await requestCameraPermissionsAsync()),
  },
  'photo-library': {
    check: async () => statusOf(await getMediaLibraryPermissionsAsync()),
    request: async () => statusOf(await requestMediaLibraryPermissionsAsync()),
  },
  'photo-library-add-only': {
    // `true` means write-only access: adding pictures without reading the library.
    check: async () => statusOf(await getMediaLibraryPermissionsAsync(true)),
    request: async () => statusOf(await requestMediaLibraryPermissionsAsync(true)),
  },
  'write-external-storage': writeExternalStorage,
};

export const permissions: Permissions = {
  check: (permission) => accesses[permission].check(),
  request: (permission) => accesses[permission].request(),
};
