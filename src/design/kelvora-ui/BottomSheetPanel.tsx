/*
 * Holds the two panels that rise from the bottom of the window: one closed by a button or a touch
 * beside it, one pulled down by hand. Both share one animated offset, 0 in place and the window's
 * height when out of sight. In the dragged panel the finger, the closing spring and the shade all
 * work on that same value, so the shade fades as the panel sinks.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { Outside, Overlay } from '../shared/Overlay';
import { nativeDriver, unselectable } from '../shared/platformStyles';
import { BottomSheetContent } from './BottomSheetContent';
import { BottomSheetHeader } from './BottomSheetHeader';
import { SafeArea } from './SafeArea';
import { Text } from './Text';
import { colors } from './tokens';

type Props = PropsWithChildren<{ title: string; onClose: () => void }>;

/** From the window's height, where it is out of sight, to its place. */
const useSlideIn = () => {
  const { windowHeight } = useViewportDimensions();
  // Made once and kept: a new value at a later render would throw away the position the panel has
  // reached.
  const [offset] = useState(() => new Animated.Value(windowHeight));
  useEffect(() => {
    const rise = Animated.timing(offset, {
      toValue: 0,
      duration: 200,
      easing: Easing.out(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    rise.start();
    // Stops the slide if the panel is unmounted on the way.
    return () => rise.stop();
  }, [offset]);
  return { offset, windowHeight };
};

/** Closed by its button or by a touch beside it. */
export function Panel({ title, onClose, children }: Props) {
  const { offset } = useSlideIn();
  return (
    <Overlay onBack={onClose}>
      <SafeArea edges={['top']} style={[styles.backdrop, { backgroundColor: colors.overlay }]}>
        <Animated.View style={[styles.panel, { transform: [{ translateY: offset }] }]}>
          <BottomSheetHeader title={title} kind="headingXS" onClose={onClose} />
          <Content>{children}</Content>
        </Animated.View>
        <Outside onPress={onClose} />
      </SafeArea>
    </Overlay>
  );
}

/** A quick flick closes it from anywhere, else it has to travel a third of the window. Speed in px a second. */
export const isPulledAway = (travelled: number, speed: number, windowHeight: number): boolean =>
  speed > 500 || travelled >= windowHeight / 3;

/** Pulled down to close it. */
export function DraggedPanel({ title, onClose, children }: Props) {
  const { offset, windowHeight } = useSlideIn();
  // The responder is built once and keeps the onClose and windowHeight of the first render, so
  // onClose has to stay valid as long as the panel is mounted. BottomSheet's close does, as it
  // just calls a state setter.
  const [pull] = useState(() => {
    const settle = (travelled: number, speed: number) => {
      // In a window of 900, letting go after 300 closes it; after 299 that takes a speed above
      // 500. An upward flick has a negative speed and doesn't close it.
      const leaves = isPulledAway(travelled, speed, windowHeight);
      // When leaving, the wide thresholds end the spring up to 500 px early, so onClose doesn't
      // wait for its slow tail. The small ones let a returning panel settle fully. If the spring
      // is interrupted, finished is false and the sheet stays open.
      Animated.spring(offset, {
        toValue: leaves ? windowHeight : 0,
        velocity: speed,
        overshootClamping: true,
        restDisplacementThreshold: leaves ? 500 : 0.4,
        restSpeedThreshold: leaves ? 500 : 1.7,
        useNativeDriver: nativeDriver,
      }).start(({ finished }) => finished && leaves && onClose());
    };
    return PanResponder.create({
      // Claims a touch once it moves, not when it starts, so taps still reach the content. The
      // move must be mainly vertical: dx 1, dy 3 counts, dx 5, dy 3 doesn't.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > 2 && Math.abs(dy) > Math.abs(dx),
      // Pulling up gives a negative dy, which is held at 0 so that the panel can't leave the
      // bottom edge. Setting the value also stops a running animation.
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(dy, 0)),
      // vy is in px per millisecond: 0.6 becomes 600 and counts as a flick.
      onPanResponderRelease: (_event, { dy, vy }) => settle(dy, vy * 1000),
      // Another responder may take the touch over; without this the panel would stay where it was.
      onPanResponderTerminate: (_event, { dy, vy }) => settle(dy, vy * 1000),
    });
  });
  const opacity = offset.interpolate({ inputRange: [0, windowHeight], outputRange: [1, 0] });
  // There is no close button here, so onBack and the accessibility escape serve those who can't
  // drag.
  return (
    <Overlay onBack={onClose}>
      <SafeArea edges={['top']} style={[styles.backdrop, unselectable]}>
        <Animated.View style={[styles.shade, { opacity }]} />
        <Animated.View
          {...pull.panHandlers}
          onAccessibilityEscape={onClose}
          style={[styles.panel, { transform: [{ translateY: offset }] }]}
        >
          <View style={styles.handle} />
          <Text kind="headingXS" style={styles.title}>
            {title}
          </Text>
          <Content>{children}</Content>
        </Animated.View>
      </SafeArea>
    </Overlay>
  );
}

function Content({ children }: PropsWithChildren) {
  // The bottom inset lies inside the panel, so its white reaches the window's edge. Shrinking here
  // and in styles.panel limits the height, which makes long content scroll.
  return (
    <SafeArea edges={['bottom']} shrink={1}>
      <BottomSheetContent>{children}</BottomSheetContent>
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, top: -10, backgroundColor: colors.overlay },
  panel: {
    zIndex: 1,
    flexShrink: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white900,
  },
  handle: {
    width: 48,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    alignSelf: 'center',
    backgroundColor: colors.grey075,
  },
  title: { paddingTop: 20, paddingLeft: 24, paddingRight: 16, paddingBottom: 24 },
});
