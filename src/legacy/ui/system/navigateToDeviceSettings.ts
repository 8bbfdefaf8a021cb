import { deviceSettings } from '@/device/device-settings';

/** What the user can allow in the device's settings, and the page where that is done. */
export const deviceAppSettingsUrls = {
  CAMERA: 'openApp',
  PHOTO_LIBRARY: 'openApp',
  PUSH_NOTIFICATIONS: 'openNotifications',
} as const;

type Target = (typeof deviceAppSettingsUrls)[keyof typeof deviceAppSettingsUrls];

export const navigateToDeviceSettings = (target: Target): Promise<void> => deviceSettings[target]();
