export type Permission = 'camera' | 'photo-library' | 'photo-library-add-only' | 'write-external-storage';

/** "denied" can still be asked for, "blocked" only be changed in the device's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission): Promise<PermissionStatus>;
};
