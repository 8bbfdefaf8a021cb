import type { DeviceSettings } from './types';

/** A page can't open the browser's settings. */
export const deviceSettings: DeviceSettings = {
  openApp: async () => undefined,
  openNotifications: async () => undefined,
};
