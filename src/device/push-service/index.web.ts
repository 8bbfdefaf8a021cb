import type { PushService } from './types';

/** No push messages reach the browser version, and it asks nobody to allow them. */
export const pushService: PushService = {
  start: () => undefined,
  device: async () => null,
  setEmail: async () => undefined,
  forgetEmail: async () => undefined,
  permission: async () => 'unavailable',
  requestPermission: async () => 'unavailable',
};
