import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { nativeDriver } from './platformStyles';

type Loop = {
  /** Milliseconds of a round. */
  duration: number;
  easing?: EasingFunction;
  /** Only transforms and opacities can do without the app's own thread. */
  useNativeDriver?: boolean;
};

/** Gives a value that runs from 0 to 1 again and again, for as long as the component is mounted. */
export const useLoop = ({ duration, easing = Easing.linear, useNativeDriver = nativeDriver }: Loop): Animated.Value => {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver }));
    loop.start();
    return () => loop.stop();
  }, [duration, easing, useNativeDriver, value]);
  return value;
};
