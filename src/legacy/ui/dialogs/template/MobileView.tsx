/*
 * Draws a dialog's content as a sheet pushed to the bottom of a column, with round upper corners
 * and padding that keeps it off the window's upper edge. The sheet is built first, then wrapped in
 * the entrance if it is animated, and on iOS once more in the pull gesture. Entrance and gesture
 * thus move separate views, and their shifts add up instead of overwriting each other.
 */
import { StyleSheet } from 'react-native';
import { KeptClear } from '@/design/shared/SafeArea';
import { platform } from '@/device/platform';
import { safeArea } from '@/device/safe-area';
import { BorderRadius } from '../../forms/BorderRadius';
import { Column } from '../../layout/boxes';
import { Background } from './Background';
import type { ViewProps } from './DesktopView';
import { SlideInBottom } from './entrances';
import { SwipeDownToDismiss } from './SwipeDownToDismiss';

type Props = ViewProps & {
  /** What stays free above the sheet, however much it holds. */
  distanceFromTop: number;
  grow: number;
};

/** How the dialog stands on a phone: a sheet that lies on the window's lower edge. */
export function MobileView({ animated, children, distanceFromTop, grow, onDismiss }: Props) {
  const insets = safeArea.useInsets();
  // The handle shows only where pulling works. Without `onDismiss` an iOS sheet still gets its
  // wrapper below, but the gesture there never starts.
  const isPulled = platform.os === 'ios' && onDismiss !== undefined;
  // The two distances are not added, the larger one wins: 40 asked for and an inset of 59 give a
  // padding of 59.
  const sheet = (
    <Column justify="flex-end" style={{ paddingTop: Math.max(distanceFromTop, insets.top) }}>
      {isPulled && <Background colorName="blue050" grow={0} shrink={0} style={styles.handle} />}
      <Column grow={grow}>
        <BorderRadius topLeft={8} topRight={8}>
          <KeptClear edges={['top']}>{children}</KeptClear>
        </BorderRadius>
      </Column>
    </Column>
  );
  const view = animated ? <SlideInBottom>{sheet}</SlideInBottom> : sheet;
  return platform.os === 'ios' ? <SwipeDownToDismiss onDismiss={onDismiss}>{view}</SwipeDownToDismiss> : view;
}

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', borderRadius: 2, height: 4, marginVertical: 8, width: 50 },
});
