/*
 * Draws a still dot of 6 within a halo that grows, shrinks and changes its shade. One animated
 * value running between 0 and 1 drives the halo's size, rounding and colour together, so they
 * cannot drift apart.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { createSharedLoop } from '../shared/createSharedLoop';
import { colors } from './tokens';

// The size of the halo is beyond what the platform animates by itself.
const halfRound = { duration: 1500, easing: Easing.inOut(Easing.ease), useNativeDriver: false };

/**
 * One round is 1.5 s up and 1.5 s down. Ending at 0, where it began, lets it repeat without a
 * jump.
 */
const usePulse = createSharedLoop((value) =>
  Animated.sequence([
    Animated.timing(value, { ...halfRound, toValue: 1 }),
    Animated.timing(value, { ...halfRound, toValue: 0 }),
  ]),
);

/** A green dot in a pulsing halo. */
export function OnlineNow() {
  const pulse = usePulse();
  const between = (from: number, to: number) => pulse.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const backgroundColor = pulse.interpolate({
    inputRange: [0, 1],
    outputRange: [colors.successGreen050, colors.successGreen100],
  });
  // Halfway, at 0.5, the halo is 14 wide with a radius of 11. The radius is never less than half
  // the width, so it stays a circle. The box around it is fixed at 16, its largest size, so
  // neighbours do not move.
  const halo = { width: between(12, 16), height: between(12, 16), borderRadius: between(6, 16), backgroundColor };
  return (
    <View style={[styles.centre, styles.box]}>
      <Animated.View style={[styles.centre, halo]}>
        <View style={styles.dot} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  box: { width: 16, height: 16 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.successGreen900 },
});
