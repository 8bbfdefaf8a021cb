import { type PropsWithChildren, useMemo, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import { isPulledAway } from '@/design/kelvora-ui/BottomSheetPanel';
import { nativeDriver, unselectable } from '@/design/shared/platformStyles';
import { useMediaQueries } from '../../layout/useMediaQueries';
import { colors } from '../../theme/colors';

type Props = PropsWithChildren<{ onDismiss?: () => void }>;

/** A sheet that can be pulled down, before a shade that goes with it. */
export function SwipeDownToDismiss({ children, onDismiss }: Props) {
  const { windowHeight } = useMediaQueries();
  const [offset] = useState(() => new Animated.Value(0));
  // It remembers where the finger came down, so another one would lose the sheet on its way.
  const swipe = useMemo(() => {
    const settle = (toValue: number, velocity: number) =>
      Animated.spring(offset, {
        bounciness: 0,
        restDisplacementThreshold: 0.4,
        restSpeedThreshold: 1.7,
        toValue,
        useNativeDriver: nativeDriver,
        velocity,
      });
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        onDismiss !== undefined && Math.abs(dy) > 2 && Math.abs(dy) > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => offset.setValue(dy),
      onPanResponderRelease: (_event, { dy, vy }) => {
        const speed = vy * 1000;
        if (isPulledAway(dy, speed, windowHeight)) {
          settle(windowHeight, speed).start(({ finished }) => finished && onDismiss?.());
        } else {
          settle(0, speed).start();
        }
      },
      // The finger scrolls something inside the sheet.
      onPanResponderTerminate: () => settle(0, 0).start(),
    });
  }, [offset, onDismiss, windowHeight]);
  const opacity = offset.interpolate({ inputRange: [0, windowHeight], outputRange: [1, 0] });
  // Neither the finger nor a spring lifts it off the window's lower edge.
  const translateY = offset.interpolate({ extrapolateLeft: 'clamp', inputRange: [0, 1], outputRange: [0, 1] });
  return (
    <>
      <Animated.View style={[styles.shade, { opacity }]} />
      <Animated.View
        {...swipe.panHandlers}
        onAccessibilityEscape={onDismiss}
        style={[styles.sheet, unselectable, { transform: [{ translateY }] }]}
      >
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlay, top: -10 },
  sheet: { flex: 1 },
});
