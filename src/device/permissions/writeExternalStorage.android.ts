/*
 * Asks Android itself for the permission to write to external storage.
 */
import { PermissionsAndroid } from 'react-native';
import type { PermissionStatus } from './types';

const name = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;

export const writeExternalStorage = {
  /** Android tells only after asking that it won't ask again. */
  check: async (): Promise<PermissionStatus> => ((await PermissionsAndroid.check(name)) ? 'granted' : 'denied'),
  request: async (): Promise<PermissionStatus> => {
    const answer = await PermissionsAndroid.request(name);
    // Only this answer needs translating: "granted" and "denied" are already words of
    // `PermissionStatus`.
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
};
