import type { ViewProps } from 'react-native';
import { keyboard } from '@/device/keyboard';

/** Makes an area close the keyboard when it is tapped beside everything that takes a tap itself. */
export const dismissingTaps: ViewProps = {
  onResponderRelease: () => keyboard.dismiss(),
  onStartShouldSetResponder: () => true,
};
