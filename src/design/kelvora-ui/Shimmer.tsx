/*
 * Moves a gradient band across a plain ground, from one looping value that all the shimmers read.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/device/vector';
import { createSharedLoop } from '../shared/createSharedLoop';
import { nativeDriver } from '../shared/platformStyles';

const ground = '#f7f8f9';
const band = '#e9ecef';

/**
 * Made once for the module, since a loop made inside the component would give each shimmer a
 * rhythm of its own.
 */
const useSweep = createSharedLoop((value) =>
  Animated.timing(value, {
    toValue: 1,
    duration: 3200,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: nativeDriver,
  }),
);

/** Fills its place while the content loads. The bands of all of them move together. */
export function Shimmer() {
  // The value 0.25 puts the band at -200 and 0.5 at 0.
  const translateX = useSweep().interpolate({ inputRange: [0, 1], outputRange: [-400, 400] });
  return (
    <View style={styles.ground}>
      <Animated.View style={[styles.band, { transform: [{ translateX }] }]}>
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id="shimmer" x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor={ground} />
              <Stop offset="1" stopColor={band} />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill="url(#shimmer)" />
        </Svg>
      </Animated.View>
    </View>
  );
}

/**
 * `overflow` cuts the band off where it leaves the ground, whose colour is also the gradient's
 * first stop, so the left edge blends in.
 */
const styles = StyleSheet.create({
  ground: { flexGrow: 1, alignSelf: 'stretch', overflow: 'hidden', backgroundColor: ground },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '20%' },
});
