/*
 * Passes the system keyboard's movements on to listeners and dismisses it on request.
 */
import { Keyboard as Native } from 'react-native';
import { platform } from '@/device/platform';
import type { Keyboard } from './types';

const isIos = platform.os === 'ios';

export const keyboard: Keyboard = {
  dismiss: () => Native.dismiss(),
  listen: ({ onShow, onHide }) => {
    // React Native sends the `Will` events on iOS but not dependably on Android, where the
    // listeners wait for the `Did` ones.
    const subscriptions = [
      Native.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', (event) =>
        onShow(event.endCoordinates.height),
      ),
      Native.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', onHide),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
