/*
 * Draws a band with a short message while the stored network status is anything but online, and
 * nothing otherwise. Its height comes from the same function whose result `BaseLayout` takes off
 * the window, so band and app fill the window together as long as both read the same status and
 * sizes.
 */
import { StyleSheet } from 'react-native';
import { platform } from '@/device/platform';
import { getSafeNetworkStatusBarHeight } from '../../environment/layoutSizes';
import { useSelector } from '../../model/storeBindings';
import { Column } from '../layout/boxes';
import { useMediaQueries } from '../layout/useMediaQueries';
import { colors } from '../theme/colors';
import { TranslatedCaption } from '../typography/translatedTexts';
import { isOnline, networkStatusSelector } from './networkStatus';

/**
 * Made once outside the component, so that each render hands `useSelector` the same function.
 */
const selectNetworkStatus = networkStatusSelector();

/** The band above the app that tells that the phone is offline. */
export function NetworkStatus() {
  const status = useSelector(selectNetworkStatus);
  const screen = useMediaQueries();
  // Stands below both hooks, since React needs them called in the same order on each render.
  if (isOnline(status)) return null;
  return (
    <Column
      align="center"
      aria-live="polite"
      grow={0}
      // On iPhones the band reaches up behind the clock.
      justify={platform.os === 'ios' ? 'flex-end' : 'center'}
      role="alert"
      shrink={0}
      style={[styles.bar, { height: getSafeNetworkStatusBarHeight(screen) }]}
    >
      <TranslatedCaption align="center" colorName="white" translationId="global.generic.youAreOffline" />
    </Column>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.red900, paddingHorizontal: 4, paddingVertical: 2 },
});
