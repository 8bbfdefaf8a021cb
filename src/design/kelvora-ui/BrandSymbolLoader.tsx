/*
 * Shows the brand symbol above a track in which a bar runs from left to right over and over.
 * Wrapper is a separate member that puts such a loader, or other content, over the whole window in
 * a modal.
 */
import type { PropsWithChildren } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Modal } from '../shared/Modal';
import { useSpokenTexts } from '../shared/spokenTexts';
import { useLoop } from '../shared/useLoop';
import { BrandSymbol } from './BrandSymbol';
import { colors } from './tokens';

const trackWidth = 155;
const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

/** The brand over a bar that keeps running: the loading screen. */
export function BrandSymbolLoader() {
  const round = useLoop({ duration: 1500, easing });
  // The bar is 77.5 wide in a track of 155. At -100 it ends at -22.5 and at 200 it starts beyond
  // the track, so both ends are clipped and the jump back isn't seen.
  const position = round.interpolate({ inputRange: [0, 1], outputRange: [-100, 200] });
  const spoken = useSpokenTexts();
  return (
    <View accessible role="progressbar" aria-label={spoken.loading} style={styles.column}>
      <BrandSymbol height={56} />
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { transform: [{ translateX: position }] }]} />
      </View>
    </View>
  );
}

/** Covers the whole window. */
function Wrapper({ children }: PropsWithChildren) {
  // The modal itself is transparent; the white of styles.cover hides the screen behind it.
  return (
    <Modal animationType="none" transparent>
      <View style={styles.cover}>{children}</View>
    </Modal>
  );
}

BrandSymbolLoader.Wrapper = Wrapper;

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  track: {
    width: trackWidth,
    height: 4,
    marginTop: 32,
    borderRadius: 2,
    backgroundColor: colors.primaryBlue300,
    overflow: 'hidden',
  },
  bar: { width: trackWidth / 2, height: '100%', backgroundColor: colors.primaryBlue100 },
  cover: { flex: 1, justifyContent: 'center', alignItems: 'stretch', backgroundColor: colors.white900 },
});
