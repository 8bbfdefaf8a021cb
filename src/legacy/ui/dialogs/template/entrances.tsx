import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '@/design/shared/platformStyles';
import { useMediaQueries } from '../../layout/useMediaQueries';
import { transitions } from '../../theme/transitions';

const easing = Easing.bezier(0, 0, 0.58, 1);

/** Runs from 0 to 1 once, when its component appears. */
const useEntrance = () => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      duration: transitions.MEDIUM,
      easing,
      toValue: 1,
      useNativeDriver: nativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress]);
  return progress;
};

export const FadeIn = ({ children }: PropsWithChildren) => (
  <Animated.View style={[styles.whole, { opacity: useEntrance() }]}>{children}</Animated.View>
);

/** Rises from below the window. It stays a pixel low, so that no rounding leaves a gap under it. */
export const SlideInBottom = ({ children }: PropsWithChildren) => {
  const progress = useEntrance();
  const { windowHeight } = useMediaQueries();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [windowHeight, 1] });
  return <Animated.View style={[styles.whole, { transform: [{ translateY }] }]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
