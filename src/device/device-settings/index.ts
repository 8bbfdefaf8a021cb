/*
 * Opens system settings pages through React Native's `Linking`. Android's notification page needs
 * an intent that names the app's package; elsewhere the app's general page serves for both.
 */
import { applicationId } from 'expo-application';
import { Linking } from 'react-native';
import { platform } from '@/device/platform';
import type { DeviceSettings } from './types';

export const deviceSettings: DeviceSettings = {
  openApp: () => Linking.openSettings(),
  openNotifications: () =>
    platform.os === 'android'
      ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
          { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
        ])
      : Linking.openSettings(),
};
