/*
 * Asks through the system's alert and settles with true only for the confirming button.
 */
import { Alert } from 'react-native';
import type { Alerts } from './types';

export const alerts: Alerts = {
  confirm: ({ title, message, confirm, cancel }) =>
    new Promise((resolve) => {
      // The order matters on Android, where the last of two buttons is the positive one.
      const buttons = [
        { text: cancel, style: 'cancel' as const, onPress: () => resolve(false) },
        { text: confirm, onPress: () => resolve(true) },
      ];
      Alert.alert(title, message, buttons, { cancelable: true, onDismiss: () => resolve(false) });
    }),
};
