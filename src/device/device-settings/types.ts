/** The device's own settings pages of this app. */
export type DeviceSettings = { openApp(): Promise<void>; openNotifications(): Promise<void> };
